import type { LucideIconData } from 'lucide-react-native';
import { disc } from '../drawing/ornaments';
import { paint } from '../drawing/palette';
import { scene } from '../drawing/scene';
import { fittedLettering, join, type Markup, moved, outlined, rect, type Size } from '../drawing/shapes';
import { createIcon } from './createIcon';

type Draw = (fill: string, fillSecondary: string) => Markup;

/** A library glyph as markup, in its box of 24 by 24. */
export function strokes(glyph: LucideIconData, color: string, weight = 1.7, inside = 'none') {
  const shapes = glyph.node.map(([tag, attributes]) => {
    const written = Object.entries(attributes)
      .filter(([name]) => name !== 'key')
      .map(([name, value]) => `${name}="${value === 'currentColor' ? color : value}"`);
    return `<${tag} ${written.join(' ')}/>`;
  });
  return outlined(`<g fill="${inside}">${join(...shapes)}</g>`, color, weight);
}

const GLYPH_BOX = '1 1 22 22';

/** A line icon. A tighter `viewBox` suits glyphs that are drawn very small or in a narrow slot. */
export const outline = (
  glyph: LucideIconData,
  color: string = paint.ink,
  weight = 1.7,
  viewBox = GLYPH_BOX,
) => createIcon({ size: [24, 24], color, viewBox, draw: (fill) => strokes(glyph, fill, weight) });

export const solid = (glyph: LucideIconData, color: string, viewBox = GLYPH_BOX) =>
  createIcon({ size: [24, 24], color, viewBox, draw: (fill) => strokes(glyph, fill, 1.7, fill) });

/** A line icon with a pale pink inside. */
export const duotone = (glyph: LucideIconData, color: string = paint.berry) =>
  createIcon({
    size: [24, 24],
    color,
    viewBox: GLYPH_BOX,
    draw: (fill) => join(strokes(glyph, 'none', 0, paint.petal), strokes(glyph, fill, 1.5)),
  });

/** A motif in its box of 100 by 100. */
export const motif = (draw: Draw, color: string, size = 24) =>
  createIcon({ size: [size, size], color, viewBox: '0 0 100 100', draw });

/** A glyph on a disc; `fill` paints the disc. */
export const roundel = (glyph: LucideIconData, color: string, ink: string = paint.white) =>
  motif((fill) => disc(moved(21.2, 21.2, 2.4, strokes(glyph, ink, 2)), fill), color);

/** A plain mark on a disc; `fill` paints the disc and `fillSecondary` the mark. */
export const token = (mark: (color: string) => Markup, color: string) =>
  motif((fill, fillSecondary) => disc(mark(fillSecondary), fill), color);

/** An illustration keeps its colours; `fill` paints the blob behind it. */
export const illustration = (subject: Markup, corner?: Markup) =>
  motif((fill) => scene(fill, subject, corner), paint.blush, 100);

export const figure = (size: Size, color: string, draw: Draw) => createIcon({ size, color, draw });

export const backdrop = (size: Size, color: string, draw: Draw) =>
  createIcon({ size, color, draw, stretch: true });

export const wordmark = (name: string, size: Size, color: string) =>
  figure(size, color, (fill) => fittedLettering(name, size, fill));

/** A name in white on a rounded plate. */
export const plate = (name: string, [width, height]: Size, color: string) =>
  figure([width, height], color, (fill) =>
    join(
      rect(0, 0, width, height, fill, Math.min(width, height) / 6),
      moved(width * 0.08, height * 0.08, 0.84, fittedLettering(name, [width, height], paint.white)),
    ),
  );
