/** A fragment of SVG. Plain text, so that the icons and the rendered pictures share one set of motifs. */
export type Markup = string;

export type Size = readonly [width: number, height: number];

export const join = (...parts: Markup[]): Markup => parts.join('');

export const rect = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

export const circle = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;

export const path = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;

export const outlined = (shapes: Markup, color: string, width: number) =>
  `<g stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round">${shapes}</g>`;

export const line = (d: string, color: string, width = 3) => outlined(path(d, 'none'), color, width);

export const ring = (x: number, y: number, radius: number, color: string, width: number) =>
  outlined(circle(x, y, radius, 'none'), color, width);

export const dashed = (shapes: Markup, pattern: string) => `<g stroke-dasharray="${pattern}">${shapes}</g>`;

export const faded = (opacity: number, ...parts: Markup[]) => `<g opacity="${opacity}">${join(...parts)}</g>`;

export const moved = (x: number, y: number, scale: number, ...parts: Markup[]) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${join(...parts)}</g>`;

/** Motifs are drawn in a box of 100 by 100; this centres one on a point, at a size, turned by degrees. */
export const place = (motif: Markup, x: number, y: number, size: number, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size / 100}) translate(-50 -50)">${motif}</g>`;

export const repeat = (count: number, draw: (index: number) => Markup) =>
  join(...Array.from({ length: count }, (_, index) => draw(index)));

const CAPITAL_HEIGHT = 0.72;

/** One line of text whose capitals are centred on a point. The default face is the theme's bold one. */
export const lettering = (
  text: string,
  x: number,
  y: number,
  size: number,
  fill: string,
  font = 'Lato-Bold',
) =>
  `<text x="${x}" y="${y + (size * CAPITAL_HEIGHT) / 2}" font-family="${font}" font-size="${size}" text-anchor="middle" fill="${fill}">${text}</text>`;

/** A name set as large as fits a box. */
export function fittedLettering(text: string, [width, height]: Size, fill: string) {
  const letterWidth = text === text.toUpperCase() ? 0.76 : 0.6;
  const size = Math.min(height * 0.7, width / (text.length * letterWidth));
  return lettering(text, width / 2, height / 2, size, fill);
}
