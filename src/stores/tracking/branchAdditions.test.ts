import { sandbox, startApp } from '@test/sandbox';
import { product } from '@test/trackedRecords';
import { sentTo } from '@test/trackers';
import { waitFor } from '@testing-library/react-native';
import { branchEventAddToCart, branchEventAddToWishlist } from './branchAdditions';

test('an addition is reported from the catalog record, and not at all for an unknown product', async () => {
  await startApp();
  await sandbox.answer('/v3/products/7', product);
  await sandbox.answer('/v3/products/8', null);

  branchEventAddToWishlist({ data: { product_id: 8 } });
  await sandbox.received('/v3/products/8');
  branchEventAddToCart({ action: 'minus', product: { id: 7, combination_id: 'v2', quantity: 2 } });

  await waitFor(async () =>
    expect(await sentTo('branch.event')).toMatchObject([
      { name: 'ADD_TO_CART', customData: { Product_Name: 'Lip Tint', Sku: 'LT-2', Quantity: '2' } },
    ]),
  );
});
