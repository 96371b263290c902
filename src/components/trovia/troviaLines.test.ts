import { knownProduct } from '@sandbox/data/catalog/products';
import { asTroviaProduct } from '@sandbox/data/trovia/catalogues';
import { directLine, pickedLine } from './troviaLines';
import { narrowedTo, troviaOffer } from './troviaOffer';

const offered = (name: 'sizes' | 'packWithChoice') =>
  asTroviaProduct(knownProduct(name, 'id'), 'catalogue', 'id');
const PICK = { id: 7, combination_id: 'picked', quantity: 1, aurelot_id: 'own' };

test('a picked variant has no pack, and a pack carries its members', () => {
  const variant = pickedLine(offered('sizes'), [PICK], 'redeem');
  expect(variant).toMatchObject({ combination_id: 'picked', aurelot_id: 'own', buy_option: 'point' });
  expect(variant).not.toHaveProperty('pack');

  const pack = offered('packWithChoice');
  expect(pickedLine(pack, [PICK], 'addtobag')).toEqual({
    combination_id: pack.default_combination?._id,
    id: pack.id,
    quantity: 1,
    is_pack: true,
    pack: [PICK],
    aurelot_id: 'catalogue',
    buy_option: 'amount',
  });
});

test("a bag's line is priced and added as its own variant, not the product's first", () => {
  const product = offered('sizes');
  const { _id, value_point = 0 } = product.combinations?.at(-1) ?? {};
  const line = narrowedTo(product, _id);

  expect(troviaOffer(line, value_point - 1)).toMatchObject({ point: `${value_point}`, missingPoints: 1 });
  expect(directLine(line, 'redeem')).toMatchObject({ combination_id: _id, pack: [] });
});

test('a product names all attributes of its only variant', () => {
  const attributes = { shade: { id: 's', name: 'Peach', value: '#fca' }, size: { id: 'm', name: '30 ml' } };
  const variants = offered('sizes')
    .combinations?.slice(0, 1)
    .map((variant) => ({ ...variant, attributes }));
  expect(troviaOffer({ ...offered('sizes'), combinations: variants }, 0).variation).toBe('Peach, 30 ml');
});
