import { KNOWN } from '@sandbox/data/catalog/knownProducts';
import { knownProduct } from '@sandbox/data/catalog/products';
import { addToBag } from './addToBag';

const serum = knownProduct('serum');
const lipstick = knownProduct('shades');

test('optional keys are sent only under their conditions', () => {
  const product = { combination_id: serum.default_combination._id, id: KNOWN.serum, quantity: 1 };
  const plain = addToBag({ data: serum, qty: 1, isFromDetail: true, idCart: 'cart' });
  expect(plain.data).toStrictEqual({ action: 'add', from_product_detail: true, product, id: 'cart' });
  expect(plain.refetchCart).toBe(false);

  const confirmed = addToBag({
    data: knownProduct('preOrder'),
    qty: 1,
    isConfirmModal: true,
    source: 'BagScreen',
  });
  expect(confirmed).toMatchObject({ data: { is_pre_order: true, is_confirm: true }, refetchCart: true });
});

test('a pack takes the first variant of each member unless the user chose', () => {
  const data = knownProduct('packWithChoice');
  expect(addToBag({ data, qty: 1 }).data.product.pack).toEqual(
    [serum, lipstick].map(({ id, combinations }) => ({
      id,
      combination_id: combinations[0]?._id,
      quantity: 1,
    })),
  );
  const pack = [{ id: KNOWN.shades, combination_id: 'chosen', quantity: 1 }];
  expect(addToBag({ data, qty: 1, isBundleCombination: true, pack }).data.product).toMatchObject({
    is_pack: true,
    pack,
  });
});

test('the display line of a pack names the variant chosen for each member', () => {
  const [only, shade] = [serum.combinations[0], lipstick.combinations[2]];
  const pack = [
    { id: serum.id, combination_id: only?._id, quantity: 1 },
    { id: lipstick.id, combination_id: shade?._id, quantity: 1 },
  ];
  const change = addToBag({ data: knownProduct('packWithChoice'), qty: 1, isBundleCombination: true, pack });
  const shown = change.constructedShopData?.pack_detail?.map(({ detail }) => detail?.combination?._id);
  expect(shown).toEqual([only?._id, shade?._id]);
});

test('the display line shows the chosen variant, with the names of the product behind a pick', () => {
  const combination = lipstick.combinations[2];
  const detail = { name: lipstick.name, brand: lipstick.brand, combination, image: combination?.images[0] };
  const pick = { id: lipstick.id, combination_id: combination?._id, combination, data: lipstick };

  for (const data of [pick, { ...lipstick, combination_id: combination?._id }]) {
    expect(addToBag({ data, qty: 1 }).constructedShopData).toMatchObject({ detail, is_selected: true });
  }
  const withoutPicture = { ...pick, combination: combination && { ...combination, images: [] } };
  expect(addToBag({ data: withoutPicture, qty: 1 }).constructedShopData?.detail.image).toEqual(
    lipstick.images[0],
  );
});
