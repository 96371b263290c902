/*
 * Small builders that return SVG markup as strings, which the drawings nest and join into a
 * picture. Numbers, colours and outlines are written as given; only the content of a text is
 * escaped.
 */
import { escapeHtml } from '../kit/answers';

export const SANS = 'Lato, Helvetica, Arial, sans-serif';
export const SERIF = 'Georgia, Times New Roman, serif';

/**
 * Brings any hue into 0 to 359, so callers can add and subtract freely: -6 becomes 354 and 400
 * becomes 40.
 */
export const hsl = (hue: number, saturation: number, lightness: number) =>
  `hsl(${((Math.round(hue) % 360) + 360) % 360}, ${saturation}%, ${lightness}%)`;

export const svg = (width: number, height: number, ...parts: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${parts.join('')}</svg>`;

export const rect = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

export const ellipse = (x: number, y: number, radiusX: number, radiusY: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${radiusX}" ry="${radiusY}" fill="${fill}"/>`;

export const circle = (x: number, y: number, radius: number, fill: string) =>
  ellipse(x, y, radius, radius, fill);

export const path = (outline: string, fill: string) => `<path d="${outline}" fill="${fill}"/>`;

export const stroke = (outline: string, colour: string, width: number) =>
  `<path d="${outline}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round"/>`;

/**
 * The opacity belongs to the group, so parts that overlap fade as one and show no darker seams.
 */
export const faded = (opacity: number, ...parts: string[]) => `<g opacity="${opacity}">${parts.join('')}</g>`;

/**
 * The content is scaled first, then turned about its own origin, then moved, so x and y are in the
 * units of the surrounding drawing.
 */
export const placed = (x: number, y: number, scale: number, content: string, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${content}</g>`;

interface TextStyle {
  size: number;
  fill: string;
  /** The text shrinks to stay about this wide. */
  maxWidth?: number;
  font?: string;
  weight?: number;
  anchor?: 'start' | 'middle';
}

/**
 * An estimate of a letter's average width, as a share of the font size; nothing here measures real
 * glyphs.
 */
export const LETTER_WIDTH = 0.62;

export function text(x: number, y: number, content: string, style: TextStyle) {
  const { size, fill, maxWidth = Infinity, font = SANS, weight = 700, anchor = 'middle' } = style;
  // With a limit of 108, 20 letters of size 20 shrink to 8.7. Empty content divides by zero, which
  // gives Infinity and leaves the size as it was.
  const fitting = Math.min(size, maxWidth / (content.length * LETTER_WIDTH)).toFixed(1);
  return `<text x="${x}" y="${y}" font-family="${font}" font-size="${fitting}" font-weight="${weight}" text-anchor="${anchor}" fill="${fill}">${escapeHtml(content)}</text>`;
}

export const backdrop = (width: number, height: number, from: string, to: string) =>
  `<linearGradient id="backdrop" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>${rect(0, 0, width, height, 'url(#backdrop)')}`;
