import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import type { Picture } from './kit/picture';

// Only the app's own faces, so that every machine renders the same files.
const FACES = ['Lato-Bold.ttf', 'PlayfairDisplay-SemiBold.ttf'];

const font = {
  fontFiles: FACES.map((file) => join(__dirname, '../src/assets/fonts', file)),
  loadSystemFonts: false,
  defaultFontFamily: 'Kivo Sans',
};

export function toPng({ size: [width, height], markup, density }: Picture) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${markup}</svg>`;
  return new Resvg(svg, { font, fitTo: { mode: 'width', value: width * density } }).render().asPng();
}
