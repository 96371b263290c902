/*
 * Turns a product of the catalogue into its pictures: cover, box, texture, review photo, or a gift
 * card for an electronic gift. Colours and label are worked out from the product and its variant,
 * then handed to the shape drawing. The result stands on the origin, so that each scene can place
 * and scale it freely.
 */
import type { ProductSeed } from '../data/catalog/productSeed';
import { findSeed } from '../data/catalog/productSeeds';
import { dice } from '../kit/random';
import { drawGiftCard } from './banners';
import { drawShape, type Shape } from './shapes';
import { backdrop, circle, faded, hsl, placed, rect, stroke, svg, text } from './svg';

const SIZE = 400;

/**
 * The id shifts the maker's hue by -18 to 18, so that neighbouring products differ: an id of 13
 * adds 9. Each step of a variant adds 55 more, but only if it has a "variant" attribute. An index
 * without a variant falls back to the plain product.
 */
function packagingOf({ id, maker, line, variants }: ProductSeed, variant: number) {
  const attributes = variants[variant]?.attributes;
  return {
    hue: maker.hue + ((id % 5) - 2) * 9 + (attributes?.variant ? variant * 55 : 0),
    shade: attributes?.shade?.value,
    brand: maker.brand.name,
    label: attributes?.size ? `${line.name} ${attributes.size.name}` : line.name,
  };
}

const shapeOf = ({ traits, line }: ProductSeed): Shape =>
  traits?.classification === 'bundle_physical' ? 'box' : line.shape;

/** The product standing on the origin; a pack is its members side by side. */
function drawProduct(seed: ProductSeed, variant: number): string {
  // Ids that no seed answers to are dropped from the pack. A product without packOf takes the
  // single drawing below.
  const members = seed.packOf?.flatMap((id) => findSeed(id) ?? []);
  if (!members) return drawShape(shapeOf(seed), packagingOf(seed, variant));

  // Two members stand at -85 and 85; three stand at about -113, 0 and 113 and are drawn smaller. A
  // member may be a pack itself, so a pack must not contain itself, directly or through others, or
  // the drawing would never end.
  const step = 340 / members.length;
  const scale = members.length > 2 ? 0.56 : 0.76;
  return members
    .map((member, index) => placed((index + 0.5) * step - 170, -24, scale, drawProduct(member, 0)))
    .join('');
}

export function drawProductPicture(seed: ProductSeed, variant: number, view: number) {
  const { hue, shade, brand } = packagingOf(seed, variant);
  if (seed.traits?.classification === 'egift') {
    // The card prints the line's name below the title, so it is taken out of the title here.
    const title = seed.name.replace(` ${seed.line.name}`, '');
    return drawGiftCard(title, `${brand} ${seed.line.name}`, hue + seed.id * 37 + view * 70);
  }

  const product = drawProduct(seed, variant);
  if (view === 0) return svg(SIZE, SIZE, rect(0, 0, SIZE, SIZE, '#fff'), placed(200, 360, 1, product));

  // Any view other than 0 and 1 ends up as the texture, smeared in the variant's shade or in
  // off-white if it has none.
  const scene =
    view === 1
      ? [
          rect(0, 320, SIZE, 80, hsl(hue, 40, 84)),
          rect(216, 84, 128, 256, hsl(hue, 36, 30), 4),
          text(280, 170, brand, { size: 20, fill: '#fff', maxWidth: 108 }),
          placed(150, 352, 0.76, product),
        ]
      : [
          stroke('M60 110q130-70 250-20q-170 30-230 100q120-30 200-20', shade ?? '#fffdfb', 56),
          faded(0.5, circle(70, 310, 22, '#fff'), circle(122, 346, 11, '#fff')),
          placed(284, 372, 0.56, product),
        ];
  return svg(SIZE, SIZE, backdrop(SIZE, SIZE, hsl(hue, 60, 94), hsl(hue + 20, 55, 86)), ...scene);
}

/** The product on someone's dressing table. */
export function drawReviewPhoto(seed: ProductSeed, take: number) {
  const random = dice(`photo ${seed.id} ${take}`);
  const hue = random.between(0, 359);
  // The stems start at -64, inside the pot, whose rim is at -76. The pot is painted after them and
  // hides their ends.
  const leaves = [-40, -8, 26].map((turn) =>
    placed(0, -64, 1, stroke('M0 0q-14-70 6-130', hsl(130, 28, 46), 24), turn),
  );
  return svg(
    600,
    600,
    backdrop(600, 600, hsl(hue, 24, 90), hsl(hue + 25, 22, 72)),
    faded(
      0.3,
      placed(
        random.between(200, 420),
        -40,
        1,
        rect(0, 0, 90, 520, '#fff') + rect(110, 0, 90, 520, '#fff'),
        18,
      ),
    ),
    rect(0, 440, 600, 160, hsl(random.between(22, 38), 36, random.between(58, 84))),
    placed(random.pick([80, 520]), 470, 1, leaves.join('') + rect(-42, -76, 84, 76, '#f4efe9', 12)),
    placed(
      random.between(270, 330),
      530,
      1.3,
      drawProduct(seed, take % seed.variants.length),
      random.between(-5, 5),
    ),
  );
}

/** Its label hangs in the middle: a tile's badges and heart take the corners, and its offer the foot. */
export const drawFrame = () =>
  svg(
    SIZE,
    SIZE,
    stroke('M5 5h390v390h-390z', '#f06a9b', 10),
    rect(125, 0, 150, 42, '#f06a9b', 8),
    text(200, 29, 'SPECIAL', { size: 22, fill: '#fff' }),
  );
