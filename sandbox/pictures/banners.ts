/*
 * Draws the larger pictures as SVG strings: banners of any size, gift cards and covers. They share
 * a tinted background and a row of products, and their parts are joined from back to front,
 * because SVG paints later elements over earlier ones. In a banner, the proportions and the
 * presence of products decide the layout, the layout decides the room for the title, and that room
 * decides the letter size and the line breaks.
 */
import { dice } from '../kit/random';
import type { BannerDesign } from './addresses';
import { drawShape, type Shape } from './shapes';
import {
  backdrop,
  circle,
  ellipse,
  faded,
  hsl,
  LETTER_WIDTH,
  path,
  placed,
  rect,
  SERIF,
  svg,
  text,
} from './svg';

const STILL_LIVES: Shape[][] = [
  ['tube', 'dropper', 'jar'],
  ['pump', 'lipstick', 'compact'],
  ['spray', 'bottle', 'perfume'],
];

/**
 * Fills each line with as many words as fit: "Glow all day" at 8 letters gives "Glow all" and
 * "day". A word longer than the limit is not broken but gets a line to itself.
 */
function wrap(title: string, lineLength: number) {
  return title.split(' ').reduce<string[]>((lines, word) => {
    const joined = `${lines.at(-1)} ${word}`;
    return lines.length && joined.length <= lineLength ? lines.with(-1, joined) : lines.concat(word);
  }, []);
}

/** Products in a row that fills a box, given by the middle of its foot. */
function stillLife(shapes: Shape[], hue: number, x: number, y: number, width: number, height: number) {
  // The tighter of height and width sets the scale. One shape in a box 240 wide and 260 high could
  // take 0.82 by its width but only 0.79 by its height, so it gets 0.79.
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

function scenery(seed: string, hue: number, width: number, height: number, isDeep = false) {
  const random = dice(seed);
  const bubbles = Array.from({ length: 7 }, () =>
    circle(
      random.between(0, width),
      random.between(0, height),
      (random.between(6, 34) * Math.min(width, height)) / 100,
      '#fff',
    ),
  );
  const wash = isDeep
    ? backdrop(width, height, hsl(hue - 6, 66, 32), hsl(hue + 14, 76, 56))
    : backdrop(width, height, hsl(hue, 85, 92), hsl(hue + 28, 72, 80));
  return wash + faded(isDeep ? 0.06 : 0.28, ...bubbles);
}

const SPARKLE = 'M0-10Q1.5-1.5 10 0Q1.5 1.5 0 10Q-1.5 1.5-10 0Q-1.5-1.5 0-10Z';

/** The same products on a podium, before an arch. */
function showcase(shapes: Shape[], hue: number, x: number, y: number, width: number, height: number) {
  if (shapes.length === 0) return '';
  // In a banner of 750 by 375 the box is 315 by 255, so the radius is 138.6 and the rise 267.75:
  // straight sides of about 129 with a half circle on top.
  const radius = Math.min(width * 0.44, height * 0.6);
  const rise = Math.min(height * 1.05, radius * 2.7);
  const arch = `M${x - radius} ${y}v${radius - rise}a${radius} ${radius} 0 0 1 ${2 * radius} 0V${y}Z`;
  const sparkle = (dx: number, dy: number, size: number) =>
    placed(x + dx * radius, y - dy * rise, (radius * size) / 100, path(SPARKLE, '#fff'));
  return [
    faded(0.6, path(arch, hsl(hue + 10, 100, 95))),
    rect(x - width / 2, y, width, height, hsl(hue, 62, 88)),
    ellipse(x, y, width / 2, radius * 0.16, hsl(hue, 90, 96)),
    stillLife(shapes, hue, x, y, width, height),
    sparkle(0.9, 1, 1.3),
    sparkle(0.62, 1.12, 0.7),
    sparkle(-0.9, 0.98, 0.8),
  ].join('');
}

function button(label: string, left: number | null, middle: number, top: number, size: number, ink: string) {
  const width = size * (label.length * LETTER_WIDTH + 2);
  const x = left ?? middle - width / 2;
  return (
    rect(x, top, width, size * 2.4, '#fff', size * 1.2) +
    text(x + width / 2, top + size * 1.55, label, { size, fill: ink })
  );
}

const rounded = (width: number, height: number, radius: number, content: string) =>
  `<clipPath id="edge">${rect(0, 0, width, height, '#000', radius)}</clipPath><g clip-path="url(#edge)">${content}</g>`;

export function drawBanner({ title, subtitle = '', width = 750, height = 375, ...design }: BannerDesign) {
  const random = dice(title);
  // A default is drawn only for a field left undefined, so giving a hue means one draw fewer
  // before the shapes are picked. An empty list of shapes is not undefined and stays empty.
  const { hue = random.between(0, 359), shapes = random.pick(STILL_LIVES), isDeep, action } = design;
  const fill = isDeep ? '#fff' : hsl(hue, 48, 24);
  if (design.isLettering) {
    const lettering = { size: height * 0.8, fill, font: SERIF, anchor: 'start' } as const;
    return svg(width, height, text(0, height * 0.8, title, lettering));
  }

  const isWide = width > height * 1.3;
  const isBeside = isWide && shapes.length > 0;
  const isAbove = !isWide && shapes.length > 0;
  const maxWidth = width * (isBeside ? 0.5 : 0.86);
  const room = height * (isAbove ? 0.36 : 0.8);
  // Sizes the letters so that the title covers about 0.3 of its room, with a cap for short titles.
  // At 750 by 375 beside products, 20 letters get a size of about 52 and lines of up to 11
  // letters. The 1 keeps an empty title from dividing by zero.
  const size = Math.min(room / 2.2, Math.sqrt((maxWidth * room * 0.3) / (title.length * LETTER_WIDTH || 1)));
  const lines = wrap(title, maxWidth / (size * LETTER_WIDTH));
  const x = isBeside ? width * 0.06 : width / 2;
  const middle = height * (isAbove ? 0.24 : 0.5);
  const rows = lines.length + (subtitle ? 0.7 : 0) + (action ? 0.9 : 0);
  const top = middle - (rows * size * 1.12) / 2 + size * 0.88;
  const foot = top + (lines.length - 0.25) * size * 1.12;
  // The width limit is passed on as well, so a single word too long for its line shrinks instead
  // of running into the products.
  const style = { fill, maxWidth, anchor: isBeside ? 'start' : 'middle' } as const;

  const content = [
    scenery(title, hue, width, height, isDeep),
    isWide
      ? showcase(shapes, hue, width * 0.77, height * 0.84, width * 0.42, height * 0.68)
      : showcase(shapes, hue, width / 2, height * 0.9, width * 0.86, height * 0.38),
    ...lines.map((line, index) => text(x, top + index * size * 1.12, line, { ...style, size, font: SERIF })),
    text(x, foot, subtitle, { ...style, size: size * 0.48, weight: 400 }),
    action ? button(action, isBeside ? x : null, x, foot + size * 0.45, size * 0.3, hsl(hue, 66, 34)) : '',
  ].join('');
  return svg(width, height, design.radius ? rounded(width, height, design.radius, content) : content);
}

/** The app lays its logo over the top of a gift card and the message over its lower half. */
export function drawGiftCard(title: string, subtitle: string, hue: number) {
  // The words start at 47 and may be 330 wide, so they end by 377, just short of the box's area,
  // which starts at 380.
  const style = { fill: hsl(hue, 48, 24), maxWidth: 330, anchor: 'start' } as const;
  return svg(
    640,
    400,
    scenery(title, hue, 640, 400),
    showcase(['box'], hue, 500, 336, 240, 260),
    text(47, 124, title, { ...style, size: 44, font: SERIF }),
    text(47, 158, subtitle, { ...style, size: 22, weight: 400 }),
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
