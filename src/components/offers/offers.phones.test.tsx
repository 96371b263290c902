import { renderUi } from '@test/renderUi';
import { fireEvent, screen } from '@testing-library/react-native';
import { Pressable } from 'react-native';
import { useSheet } from '../BaseModal/useSheet';
import { MinimumPurchase } from './MinimumPurchase';
import { ModalFreeGift } from './ModalFreeGift';

function GiftOffer() {
  const sheet = useSheet();
  return (
    <>
      <Pressable aria-label="Gift" onPress={sheet.present} />
      <ModalFreeGift sheet={sheet} content="<ul><li>Mini toner</li></ul>" />
    </>
  );
}

test('the gift sheet opens with its HTML drawn', async () => {
  renderUi(<GiftOffer />);
  fireEvent.press(screen.getByLabelText('Gift'));

  expect(await screen.findByText('Mini toner')).toBeTruthy();
  expect(screen.getByText('GIFT WITH PURCHASE')).toBeTruthy();
});

test('a minimum purchase is cut only from its third line on', () => {
  const lines = ['Dua produk serum ', 'atau tiga masker ', 'dari satu brand'];
  const whole = lines.join('');
  const layOut = (count: number) =>
    fireEvent(screen.getByText(whole), 'textLayout', {
      nativeEvent: { lines: lines.slice(0, count).map((text) => ({ text })) },
    });
  renderUi(<MinimumPurchase value={whole} />);

  layOut(2);
  expect(screen.queryByText('more')).toBeNull();
  layOut(3);
  expect(screen.getByText('atau tiga ma...')).toBeTruthy();
  expect(screen.getByText('more')).toBeTruthy();
});
