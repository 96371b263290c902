/*
 * Draws the sandbox's pictures as SVG on request: products, reviews, banners, people, brands,
 * tiles, swatches and flags. Each route wraps a drawing function in picture, which runs it and
 * sends the text with its type and caching header. The drawing depends on parts of the address,
 * which small helpers turn into numbers, products or designs, refusing what they can't find.
 */
import { MAKERS } from '../../data/catalog/brands';
import { findSeed } from '../../data/catalog/productSeeds';
import { Answer, found, refuse } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';
import type { BannerDesign } from '../../pictures/addresses';
import { drawBanner, drawCover } from '../../pictures/banners';
import {
  drawAvatar,
  drawFlag,
  drawLogo,
  drawPortrait,
  drawSwatch,
  drawTile,
  FLAGS,
} from '../../pictures/emblems';
import { drawPickupCode } from '../../pictures/pickupCode';
import { drawFrame, drawProductPicture, drawReviewPhoto } from '../../pictures/products';
import { isShape } from '../../pictures/shapes';

/**
 * Takes a drawing function and returns a route handler. The drawing is finished before the Answer
 * exists, so a refusal inside draw comes before any header is set.
 */
const picture = (draw: (call: Call) => string) => (call: Call) => {
  const drawing = draw(call);
  // Browsers may reuse a picture for an hour, so a changed drawing can show up late.
  return new Answer((response) => response.type('svg').set('Cache-Control', 'max-age=3600').send(drawing));
};

/**
 * Never negative and never NaN: '-3' gives 3, '12abc' gives 12 and 'abc' gives 0.
 */
const numberAt = (call: Call, name: string) => Math.abs(Number.parseInt(call.param(name), 10)) || 0;

const productAt = (call: Call) => found(findSeed(numberAt(call, 'id')), 'Product');

function designAt(call: Call): BannerDesign {
  try {
    // Decoding base64url skips stray characters instead of throwing, so a damaged design usually
    // shows itself in JSON.parse.
    return JSON.parse(Buffer.from(call.param('design'), 'base64url').toString());
  } catch {
    return refuse(404, 'NOT_FOUND', 'Banner not found');
  }
}

/**
 * A flag's address may end in any extension, yet the answer is SVG all the same. A swatch takes
 * exactly six hex digits in lower case, without the hash: 'ff8800' is drawn as '#ff8800'.
 */
export const routes: Routes = {
  'GET /pictures/products/:id/:variant/:view.svg': picture((call) =>
    drawProductPicture(productAt(call), numberAt(call, 'variant'), numberAt(call, 'view')),
  ),
  'GET /pictures/reviews/:id/:take.svg': picture((call) =>
    drawReviewPhoto(productAt(call), numberAt(call, 'take')),
  ),
  'GET /pictures/frames/special.svg': picture(drawFrame),
  'GET /pictures/banners/:design.svg': picture((call) => drawBanner(designAt(call))),
  'GET /pictures/covers/:seed.svg': picture((call) => drawCover(call.param('seed'))),
  'GET /pictures/pickup-codes/:seed.svg': picture((call) => drawPickupCode(call.param('seed'))),
  'GET /pictures/avatars/:seed.svg': picture((call) => drawAvatar(call.param('seed'))),
  'GET /pictures/portraits/:seed.svg': picture((call) => drawPortrait(call.param('seed'))),
  'GET /pictures/brands/:slug.svg': picture((call) =>
    drawLogo(
      found(
        MAKERS.find(({ brand }) => brand.slug === call.param('slug')),
        'Brand',
      ),
    ),
  ),
  'GET /pictures/tiles/:shape/:hue.svg': picture((call) => {
    const shape = call.param('shape');
    // An unknown shape is drawn as a box, whereas an unknown brand, flag or colour is refused.
    return drawTile(isShape(shape) ? shape : 'box', numberAt(call, 'hue'));
  }),
  'GET /pictures/swatches/:colour.svg': picture((call) =>
    drawSwatch(`#${found(/^[\da-f]{6}$/.exec(call.param('colour'))?.[0], 'Colour')}`),
  ),
  'GET /pictures/flags/:code.:extension': picture((call) =>
    drawFlag(
      found(
        Object.entries(FLAGS).find(([code]) => code === call.param('code')),
        'Flag',
      )[1],
    ),
  ),
};
