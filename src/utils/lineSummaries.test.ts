import { getListProductsInfo, parseProductContent } from './lineSummaries';

const attributes = { size: { name: '30 ml' }, shade: { name: 'Rose', value: '#f00' } };

test('bag and order lines are summarised; any other adds only its codes', () => {
  const summary = getListProductsInfo([
    {
      detail: { id: 1, categories: [{ name: 'Makeup' }], combination: { attributes } },
      quantity: 2,
      tracker_combination_name: '1_Rose',
    },
    { id: '2', combination: { id: 'c2', size: attributes.size }, unit_price: 900 },
    { combination: {}, ean_no: '899' },
  ]);

  expect(summary).toMatchObject({
    productsId: [1, '2'],
    contents: [
      { id: '1_rose', quantity: 2 },
      { id: '', quantity: 1 },
    ],
    combinationsName: ['Size: 30 ml - Shade: Rose', 'Size: 30 ml'],
    categoriesParent: ['Makeup', ''],
    unitpPrices: [0, 900],
    eanNo: [undefined, undefined, '899'],
    totalQuantity: 3,
  });
  expect(getListProductsInfo(undefined).totalQuantity).toBe(0);
});

test('an order line without a tracker name is named by its id and variant', () => {
  const lines = [
    { id: '7', combination: attributes, quantity: 2 },
    { id: '8', tracker_combination_name: '8_Mini', quantity: 1 },
  ];
  expect(parseProductContent(lines).contentId).toEqual([
    { id: '7_rose30_ml', quantity: '2' },
    { id: '8_Mini', quantity: '1' },
  ]);
});
