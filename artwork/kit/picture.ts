import { join, type Markup, place, type Size } from '@/assets/drawing/shapes';

export type Picture = {
  /** In design units. */
  size: Size;
  markup: Markup;
  /** Pixels per design unit of the file that ships with the app. */
  density: number;
  /** The shipped file is only a placeholder; a sharper one is served by the image host. */
  hosted?: boolean;
};

export const picture = (size: Size, ...parts: Markup[]): Picture => ({
  size,
  markup: join(...parts),
  density: Math.max(...size) > 200 ? 2 : 3,
});

export const hosted = (size: Size, ...parts: Markup[]): Picture => ({
  ...picture(size, ...parts),
  density: 1,
  hosted: true,
});

/** One motif filling a square. */
export const square = (side: number, ...parts: Markup[]) =>
  picture([side, side], place(join(...parts), side / 2, side / 2, side));
