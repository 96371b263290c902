import { renderUi } from '@test/renderUi';
import { fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { RootStore } from '@/stores/RootStore';
import type { Order } from '@/types/order';
import { HowToMakePaymentInstruction } from './howToPay/HowToMakePaymentInstruction';
import { OthersPaymentMethod } from './howToPay/OthersPaymentMethod';
import { rowState } from './methods/methodRules';
import { codabar } from './parts/codabar';
import { providerLink } from './providerLink';

const orderBy = (code: string, rest?: Partial<Order>): Order => ({
  _id: 'o',
  payment_method: { code },
  ...rest,
});

test.each([
  ['gopay', Platform.OS === 'android' ? 'action' : 'order app'],
  ['shopeepay', 'http'],
  ['vnpay', 'redirect'],
  ['momo', 'order web'],
  ['dana', 'order app'],
  ['kredivo', 'redirect'],
  ['vospay', 'nested'],
  ['cimb_clicks', 'order web'],
])('%s opens the %s link', (code, link) => {
  const order = orderBy(code, {
    payment_response_details: { app_deeplink: 'order app', web_url: 'order web' },
  });
  expect(
    providerLink(order, {
      redirect_url: 'redirect',
      redirect_url_app: 'app',
      redirect_url_http: 'http',
      actions: [
        { name: 'qr', url: 'qr' },
        { name: 'deeplink-redirect', url: 'action' },
      ],
      payment_response: { paymentLinkUrl: 'nested' },
    }),
  ).toBe(link);
});

test.each(['gopay', 'ovo', 'shopeepay'])('%s that is tried again opens its new payment', (code) => {
  const { order } = new RootStore().checkoutStore;
  const actions = [{ name: 'deeplink-redirect', url: 'old' }];
  const payment_response = { actions, redirect_url_app: 'old', redirect_url_http: 'old' };
  order.placeOrdersResponse = orderBy(code, { payment_response });
  order.retryOrderResponse = { redirect_url_http: 'new' };
  expect(providerLink(orderBy(code), order.providerAnswer)).toBe('new');
});

test.each(['app_deeplink', 'web_url'])(
  'a wallet that is new here opens its %s, if that is all it has',
  (kind) => {
    const order = orderBy('new_wallet', { payment_response_details: { [kind]: 'link' } });
    expect(providerLink(order)).toBe('link');
  },
);

test.each([
  [{ code: 'cash_on_delivery' }, { isPickup: true }, true],
  [{ is_use_bank_promotion: true }, { hasPromotion: true }, true],
  [{ is_use_bank_promotion: true, is_eligible_bank_promotion: true }, { hasPromotion: true }, false],
  [{ is_use_bank_promotion: true }, { isPickup: true }, false],
  [{}, { hasPromotion: true }, false],
])('the row %j under %j is disabled: %s', (row, terms, disabled) => {
  const method = { _id: 'm', code: 'gopay', name: '', ...row };
  expect(rowState(method, { hasPromotion: false, isPickup: false, ...terms }).disabled).toBe(disabled);
});

test('a barcode is framed by start and stop marks, and absent for a text it cannot hold', () => {
  const modules = Array<number>(31).fill(0);
  for (const { x, width } of codabar('1')) modules.fill(1, x, x + width);
  expect(modules.join('')).toBe('1011001001' + '0' + '101011001' + '0' + '1011001001');
  expect([codabar(''), codabar('12X4')]).toEqual([[], []]);
});

test('a guide keeps at most one section open and hides an empty one', () => {
  renderUi(<HowToMakePaymentInstruction paymentMethod="permata_virtual_account" />);
  expect(screen.getByText('Pilih Virtual Account.')).toBeTruthy();
  fireEvent.press(screen.getByRole('button'));
  expect(screen.queryByText('Pilih Virtual Account.')).toBeNull();
});

test.each([
  ['shopeepay', /Payment Timeout/],
  ['dana', /konfirmasi pembayaran di aplikasi DANA/],
  ['midtrans_kredivo', /JABODETABEK/],
  ['kartu_debit_gpn', /halaman B-Secure untuk/],
  ['indomaret', /^8808$/],
  ['linkaja', 'Masukkan kode verifikasi yang dikirim melalui SMS.'],
  // Once the waiting page is gone, nothing else leads to the wallet.
  ['linkaja', /Payment Timeout/],
])('how to pay a %s order that needs a retry', (code, text) => {
  const paymentDetails = { payment_response: { payment_code: '8808' } };
  renderUi(
    <OthersPaymentMethod data={orderBy(code, { is_retry_payment: true })} paymentDetails={paymentDetails} />,
  );
  expect(screen.getByText(text)).toBeTruthy();
});
