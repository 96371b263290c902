/*
 * Checks what reaches the Insider library when the app's tracking functions get sample records.
 * The functions return nothing to wait for, so each test fires its reports first and then awaits
 * sentTo, which gives the argument lists of the named library call in order. The expected values
 * therefore cover both the mapping in this folder and the platform wrapper behind it.
 */
import { bareProduct, cart, order, otherVariant, product } from '@test/trackedRecords';
import { sentTo } from '@test/trackers';
import { insiderAddtoWishlist, insiderVisitListingPage, insiderVisitProductDetailPage } from './browsing';
import { insiderAddToCart, insiderItemPurchased, insidervisitCartPage } from './buying';
import { insiderIdentifiers, insiderInit, insiderReInit } from './identity';
import { insiderClickRecomendation } from './recommendations';

/**
 * Builds a beauty group as the account record holds it, with one subtag for each further name.
 */
const tags = (name: string, ...names: string[]) => ({
  _id: name,
  name,
  subtags: names.map((tag) => ({ _id: tag, name: tag })),
});

test("starts with the market's partner name", async () => {
  insiderInit('Indonesia');
  insiderReInit('Vietnam');
  // init and reinit end in different library calls, so one entry from each is put together here.
  // arrayContaining checks the partner name and leaves the other arguments open.
  const starts = [...(await sentTo('insider.init')), ...(await sentTo('insider.initWithLaunchOptions'))];
  expect(starts).toEqual([expect.arrayContaining(['tavrineid']), expect.arrayContaining(['tavrinevn'])]);
  expect(await sentTo('insider.enableIDFACollection')).toEqual([[false], [false]]);
});

test('identifies the user with the profile that the record has', async () => {
  // This record has no phone_no_e164, gender or address, so the login must fall back to phone_no,
  // to 'Male' and to the text 'undefined' for the city.
  insiderIdentifiers({
    _id: 'u1',
    email: 'sari@example.com',
    phone_no: '0812',
    points: { count: 40 },
    beauty: [tags('jenis-kulit', 'Dry', 'Oily'), tags('warna-kulit', 'Light', 'Medium')],
  });
  expect(await sentTo('insider.login')).toEqual([
    [{ addEmail: 'sari@example.com', addPhoneNumber: '0812', addUserID: 'u1' }],
  ]);
  // 0 is what the library receives for 'Male', the value used when the record names no gender.
  expect(await sentTo('insider.setGender')).toEqual([[0]]);
  expect(await sentTo('insider.setCustomAttributeWithInt')).toEqual([['kivo_point', 40]]);
  // jenis-kulit is one of the listed groups and stays an array, while warna-kulit below is joined
  // into one text.
  expect(await sentTo('insider.setCustomAttributeWithArray')).toContainEqual([
    'jenis_kulit',
    ['Dry', 'Oily'],
  ]);
  expect(await sentTo('insider.setCustomAttributeWithString')).toEqual(
    expect.arrayContaining([
      ['warna_kulit', 'Light, Medium'],
      ['city', 'undefined'],
    ]),
  );
});

test("a product carries the market's currency and stock flag, and the chosen variant's price", async () => {
  // With true, the currency is VND and the stock flag is read from the Vietnamese field. No
  // variant is passed, so the product's own sale price is preferred to that of its default
  // combination.
  insiderVisitProductDetailPage(product, true);
  expect(await sentTo('insider.visitProductDetailPage')).toEqual([
    [
      {
        product_id: '7',
        name: 'Lip Tint',
        taxonomy: ['Makeup', 'Lips'],
        image_url: 'https://images.example.com/7.png',
        unit_price: 100_000,
        currency: 'VND',
      },
      {
        url: 'https://shop.example.com/7',
        size: 'Rose, 4 g',
        brand_name: 'Aster',
        unit_sale_price: 80_000,
        combination_id: 'v1',
        is_out_of_stock: true,
      },
    ],
  ]);

  // A chosen variant replaces the product's price: unit_price is 120,000 here, against 100,000 for
  // the same product above.
  insiderAddToCart(product, false, otherVariant);
  // Without categories, price and brand the report still goes out, with ['undefined'], 0 and
  // 'undefined' in their places.
  insiderAddToCart(bareProduct, false);
  expect(await sentTo('insider.itemAddedToCart')).toMatchObject([
    [
      { unit_price: 120_000, currency: 'IDR' },
      { shade: 'Plum', unit_sale_price: 120_000 },
    ],
    [{ product_id: '8', taxonomy: ['undefined'], unit_price: 0 }, { brand_name: 'undefined' }],
  ]);
});

test('each bag line is a report of its own', async () => {
  // Two lines give two calls, each holding a list of one product. The combination's total_price
  // comes first as the price, which is why 160,000 can stand beside a quantity of 2.
  insidervisitCartPage(cart.products ?? [], false);
  expect(await sentTo('insider.visitCartPage')).toMatchObject([
    [[{ productMustMap: { product_id: '7', unit_price: 160_000 }, productOptMap: { quantity: 2 } }]],
    [[{ productMustMap: { product_id: '9' } }]],
  ]);
});

test('a purchase names the delivery region unless it is picked up', async () => {
  insiderItemPurchased(order, false);
  // The empty _id makes id_order the sale id, and picking up leaves out the three region keys.
  insiderItemPurchased(
    { ...order, _id: '', id_order: 'o2', shipping: { delivery_type: 'self_pick_up' } },
    false,
  );
  const attributes = {
    quantity: 2,
    shipping_cost: 10_000,
    payment_method: 'Virtual Account',
    size: 'Rose, 4 g',
    total: 170_000,
    subtotal: 160_000,
    combination_id: 'v1',
    unit_sale_price: 80_000,
    brand_name: 'Aster',
  };
  // The third category is missing from the ordered line and is reported as an empty text, so the
  // taxonomy keeps its three places.
  const line = expect.objectContaining({ taxonomy: ['Makeup', 'Lips', ''], unit_price: 100_000 });
  // The delivered order has a city but no country or district, which arrive as empty texts. The
  // one picked up must match the attributes without any region.
  expect(await sentTo('insider.itemPurchased')).toEqual([
    ['o1', line, { ...attributes, country: '', city: 'Bandung', district: '' }],
    ['o2', line, attributes],
  ]);
});

test('reports listings, wishes and clicks on recommendations', async () => {
  // The first listing reports the whole path, while the second, of type CAT_CHILD and without a
  // parent, reports its title alone.
  insiderVisitListingPage({ parent: 'Makeup', type: 'CAT_G_CHILD', headerTitle: 'Lips', title: 'Tint' });
  insiderVisitListingPage({ type: 'CAT_CHILD', headerTitle: 'Lips', title: 'Tint' });
  insiderAddtoWishlist(product);
  insiderClickRecomendation({ ...product, recomendationId: '11' }, false);

  expect(await sentTo('insider.visitListingPage')).toEqual([[['Makeup', 'Lips', 'Tint']], [['Tint']]]);
  expect(await sentTo('insider.tagEvent')).toMatchObject([
    ['add_to_wishlist', { id: '7_Rose', groupcode: '7', unit_price: 100_000, unit_sale_price: 80_000 }],
  ]);
  // The recommendation id is the text '11' on the product and must arrive as the number 11.
  expect(await sentTo('insider.clickSmartRecommendationProduct')).toMatchObject([
    [11, { product_id: '7' }, {}],
  ]);
});
