import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import type { Picture } from './kit/picture';

// Only the app's own faces, so that every machine renders the same files.
const font = {
  fontDirs: [join(__dirname, '../src/assets/fonts')],
  loadSystemFonts: false,
  defaultFontFamily: 'Lato',
};

export function toPng({ size: [width, height], markup, density }: Picture) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" font-weight="700">${markup}</svg>`;
  return new Resvg(svg, { font, fitTo: { mode: 'width', value: width * density } }).render().asPng();
}
