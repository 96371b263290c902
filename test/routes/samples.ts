/*
 * Collects from the sandbox's data the member, product, brand, order-independent posts and other
 * records that routes take as parameters. Records are built in this process, so those passed
 * through served have their picture addresses pointed at the origin of the running sandbox. A
 * record that turns out undefined stops the build with an error.
 */
import { ACCOUNTS, type Market } from '@sandbox/data/accounts';
import { addressesOf } from '@sandbox/data/addresses';
import { brandNamed } from '@sandbox/data/catalog/brands';
import { categoryNamed } from '@sandbox/data/catalog/categories';
import { knownProduct } from '@sandbox/data/catalog/products';
import { methodsOf } from '@sandbox/data/payment/methods';
import { idOf } from '@sandbox/kit/random';

/**
 * Any market other than "vn" gets the second account.
 */
export const memberOf = (market: Market) => (market === 'vn' ? ACCOUNTS.linh : ACCOUNTS.sari);

/**
 * Names the gap here, before a screen is opened with an undefined parameter. Null passes through.
 */
function required<Value>(value: Value | undefined, what: string) {
  if (value === undefined) throw new Error(`The sandbox has no ${what}`);
  return value;
}

/** The sandbox's records that routes are opened with. */
export function samplesOf(market: Market, origin: string) {
  // Records built in this process point their pictures at a sandbox that it does not run.
  const served = <Row>(row: Row): Row =>
    JSON.parse(JSON.stringify(row).replaceAll('http://127.0.0.1/', `${origin}/`));
  const member = memberOf(market);
  // Going through JSON makes a separate copy, so the catalog's own record keeps its addresses.
  const product = served(knownProduct('shades', market));
  // Not served, so its pictures keep the addresses they were built with; the design below takes
  // photo instead.
  const card = knownProduct('egift', market);
  // Taken from the served product, so it already points at the origin.
  const photo = required(product.images?.[0]?.url, 'product picture');

  return {
    member,
    product,
    card,
    photo,
    neighbour: market === 'vn' ? ACCOUNTS.mai : ACCOUNTS.dewi,
    brand: served(brandNamed('Lumivra')),
    category: served(categoryNamed('Skin Care')),
    address: required(addressesOf(member)[0], 'address'),
    page: `${origin}/web/shop/careers`,
    collectionPost: idOf(`post collection ${member._id} 0`),
    // The id comes from the kind, the market and index 0: videos in "vn" ask idOf for "post videos
    // vn 0".
    post: (kind: 'articles' | 'videos' | 'shorts') => idOf(`post ${kind} ${market} 0`),
    /** Indonesia's methods include those of every form. */
    method: (code: RegExp) =>
      served(
        required(
          methodsOf('id').find((method) => code.test(method.code)),
          `method ${code}`,
        ),
      ),
    design: {
      id: card.id,
      slug: card.slug,
      image: photo,
      nominal: 100_000,
      tnc: '<p>Valid for one year.</p>',
      isCustom: false,
      combID: required(card.default_combination?._id, 'e-gift nominal'),
    },
  };
}
