import { dice } from '../kit/random';
import type { BannerDesign } from './addresses';
import { drawShape, type Shape } from './shapes';
import { backdrop, circle, faded, hsl, LETTER_WIDTH, placed, SERIF, svg, text } from './svg';

const STILL_LIVES: Shape[][] = [
  ['tube', 'dropper', 'jar'],
  ['pump', 'lipstick', 'compact'],
  ['spray', 'bottle', 'perfume'],
];

function wrap(title: string, lineLength: number) {
  return title.split(' ').reduce<string[]>((lines, word) => {
    const joined = `${lines.at(-1)} ${word}`;
    return lines.length && joined.length <= lineLength ? lines.with(-1, joined) : lines.concat(word);
  }, []);
}

/** Products in a row that fills a box, given by the middle of its foot. */
function stillLife(shapes: Shape[], hue: number, x: number, y: number, width: number, height: number) {
  const step = width / (shapes.length + 0.4);
  const scale = Math.min(height / 330, step / (shapes.length > 1 ? 175 : 210));
  return shapes
    .map((shape, index) =>
      placed(
        x + (index - (shapes.length - 1) / 2) * step,
        y,
        scale,
        drawShape(shape, { hue: hue + index * 24 }),
      ),
    )
    .join('');
}

function scenery(seed: string, hue: number, width: number, height: number) {
  const random = dice(seed);
  const bubbles = Array.from({ length: 7 }, () =>
    circle(
      random.between(0, width),
      random.between(0, height),
      (random.between(6, 34) * Math.min(width, height)) / 100,
      '#fff',
    ),
  );
  return backdrop(width, height, hsl(hue, 85, 92), hsl(hue + 28, 72, 80)) + faded(0.28, ...bubbles);
}

export function drawBanner({ title, subtitle = '', width = 750, height = 375, ...design }: BannerDesign) {
  const random = dice(title);
  const { hue = random.between(0, 359), shapes = random.pick(STILL_LIVES) } = design;
  const isWide = width > height * 1.3;
  const isBeside = isWide && shapes.length > 0;
  const isAbove = !isWide && shapes.length > 0;

  const maxWidth = width * (isBeside ? 0.5 : 0.86);
  const room = height * (isAbove ? 0.36 : 0.8);
  const size = Math.min(room / 2.2, Math.sqrt((maxWidth * room * 0.3) / (title.length * LETTER_WIDTH || 1)));
  const lines = wrap(title, maxWidth / (size * LETTER_WIDTH));
  const x = isBeside ? width * 0.06 : width / 2;
  const middle = height * (isAbove ? 0.24 : 0.5);
  const top = middle - ((lines.length + (subtitle ? 0.7 : 0)) * size * 1.12) / 2 + size * 0.88;
  const style = { fill: hsl(hue, 48, 24), maxWidth, anchor: isBeside ? 'start' : 'middle' } as const;

  return svg(
    width,
    height,
    scenery(title, hue, width, height),
    isWide
      ? stillLife(shapes, hue, width * 0.77, height * 0.86, width * 0.42, height * 0.72)
      : stillLife(shapes, hue, width / 2, height * 0.92, width * 0.86, height * 0.44),
    ...lines.map((line, index) => text(x, top + index * size * 1.12, line, { ...style, size, font: SERIF })),
    text(x, top + (lines.length - 0.25) * size * 1.12, subtitle, {
      ...style,
      size: size * 0.48,
      weight: 400,
    }),
  );
}

export function drawCover(seed: string) {
  const random = dice(seed);
  const hue = random.between(0, 359);
  return svg(
    750,
    420,
    scenery(seed, hue, 750, 420),
    stillLife(random.pick(STILL_LIVES), hue, 375, 350, 520, 280),
  );
}
