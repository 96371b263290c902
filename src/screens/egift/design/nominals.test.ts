import { nominalsOf } from './nominals';

test('the nominals are the active amounts, each once, lowest first', () => {
  const variant = (_id: string, price_after_discount: number, is_active_in_tavrine = true) => ({
    _id,
    price: 100_000,
    price_after_discount,
    is_active_in_tavrine,
  });

  expect(
    nominalsOf([variant('a', 100_000), variant('b', 50_000), variant('c', 100_000), variant('d', 1, false)]),
  ).toMatchObject([
    { id: 'b', isDiscount: true },
    { id: 'a', isDiscount: false },
  ]);
});
