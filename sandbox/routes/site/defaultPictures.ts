/*
 * Renders hosted pictures as PNG on first request and keeps them in memory for later ones.
 */
import { HOSTED_PICTURES } from '../../../artwork/catalogue';
import { toPng } from '../../../artwork/toPng';
import { content, found } from '../../kit/answers';
import type { Routes } from '../../kit/call';

const rendered = new Map<string, Buffer>();

export const routes: Routes = {
  'GET /pictures/defaults/:file': (call) => {
    const file = call.param('file');
    // An unknown name is refused before rendering, so it never enters the map.
    const png = rendered.get(file) ?? toPng(found(HOSTED_PICTURES.get(file), 'Picture'));
    rendered.set(file, png);
    return content('png', png);
  },
};
