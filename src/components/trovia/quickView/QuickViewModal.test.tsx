import { knownProduct } from '@sandbox/data/catalog/products';
import { asTroviaProduct } from '@sandbox/data/trovia/catalogues';
import { renderUi } from '@test/renderUi';
import { screen } from '@testing-library/react-native';
import { QuickViewModal } from './QuickViewModal';

// As on its card: a product with several variants is no exception.
test.each([
  ['with the points for it', true, 99_999, ['Redeem with kivo points', 'Add to bag']],
  ['without the points for it', true, 0, ['Add to bag']],
  ['when it is sold out', false, 99_999, ['Out of stock']],
])(
  'the quick view of a product with variants, %s, offers what its card does',
  async (_, is_in_stock, userPoint, offered) => {
    const data = { ...asTroviaProduct(knownProduct('sizes', 'id'), 'catalogue', 'id'), is_in_stock };
    renderUi(
      <QuickViewModal
        data={data}
        userPoint={userPoint}
        isLoading={false}
        handleAddToBag={jest.fn()}
        onClose={jest.fn()}
      />,
    );
    await screen.findByText('QUICK VIEW');
    expect(screen.queryAllByText(/^(Redeem|Add to|Out of)/).map(({ children }) => children.join(''))).toEqual(
      offered,
    );
  },
);
