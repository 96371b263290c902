import { dice } from '../kit/random';
import { rect, svg } from './svg';

const SIZE = 25;
const CORNERS = [0, SIZE - 7].flatMap((x) => [0, SIZE - 7].map((y) => ({ x, y }))).slice(0, 3);

/** It only looks like a QR code: the store's till, which would read it, is not part of the sandbox. */
export function drawPickupCode(seed: string) {
  const roll = dice(seed);
  const modules = Array.from({ length: SIZE * SIZE }, (_, index) =>
    roll.chance(0.5) ? rect(index % SIZE, Math.floor(index / SIZE), 1, 1, '#000') : '',
  );
  const finders = CORNERS.flatMap(({ x, y }) =>
    [-1, 0, 1, 2].map((inset) =>
      rect(x + inset, y + inset, 7 - inset * 2, 7 - inset * 2, inset % 2 ? '#fff' : '#000'),
    ),
  );
  return svg(
    SIZE,
    SIZE,
    rect(0, 0, SIZE, SIZE, '#fff'),
    `<g shape-rendering="crispEdges">${[...modules, ...finders].join('')}</g>`,
  );
}
