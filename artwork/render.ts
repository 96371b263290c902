// Renders the app's pictures into src/assets, and those to upload to the image host into dist/image-host.
// Run it with `npx tsx artwork/render.ts` after changing a drawing, and commit the result.
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { HOSTED_PICTURES, PICTURES } from './catalogue';
import type { Picture } from './kit/picture';
import { toPng } from './toPng';

function write(folder: string, pictures: Iterable<[string, Picture]>) {
  for (const [name, picture] of pictures) {
    const file = join(__dirname, '..', folder, name);
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, toPng(picture));
  }
}

write('src/assets', Object.entries(PICTURES));
write('dist/image-host/defaults', HOSTED_PICTURES);
