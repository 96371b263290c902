import { bareProduct, cart, order, product } from '@test/trackedRecords';
import { sentTo } from '@test/trackers';
import { bindSession } from '@/utils/session';
import { facebookAddToWishlist, facebookSearch, facebookViewContent } from './browsing';
import { facebookInitiateCheckout, facebookPurchase } from './purchase';

test('browsing and checkout events carry their contents and amounts', async () => {
  facebookViewContent(product);
  facebookAddToWishlist(bareProduct);
  facebookSearch('serum', false);
  facebookInitiateCheckout(cart);
  expect(await sentTo('facebook.event')).toMatchObject([
    {
      name: 'fb_mobile_content_view',
      valueToSum: 80_000,
      parameters: { fb_currency: 'IDR', fb_content: '[{"id":"7_rose","quantity":"1"}]', Category: 'Lips' },
    },
    { valueToSum: 0, parameters: { fb_content: '[{"id":"","quantity":"1"}]', Unwishlist: ' No' } },
    { valueToSum: undefined, parameters: { fb_search_string: 'serum', SearchResult: 'false' } },
    { valueToSum: 260_000, parameters: { fb_content_id: '7_rose,9_plum', Quantity: '3' } },
  ]);
});

test('a Vietnamese purchase is reported in dong, at the first amount that is not zero', async () => {
  bindSession({ country: 'Vietnam', user: null, authenticated: false, language: 'vn' });
  facebookPurchase({ ...order, total_paid: 0, gross_amount: 99_000 });
  expect(await sentTo('facebook.purchase')).toMatchObject([
    { amount: 99_000, currency: 'VND', parameters: { Order_Id: 'o1', Product_Id: '7', Brand: 'Aster' } },
  ]);
});
