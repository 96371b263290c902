import { images, svgIcons } from '@/assets';
import { CustomSpacing } from '@/theme';
import { cardSaveIcon, getOtherPaymentContent, getPaymentMethodAsset } from './paymentAssets';

test('an unknown method gets the waiting icon, scaled', () => {
  expect(getPaymentMethodAsset('barter')).toEqual({
    type: 'icon',
    icon: svgIcons.DEFAULT_WAITING_PAYMENT_ICON,
    width: CustomSpacing(130),
    height: CustomSpacing(40),
  });
});

test('page data survives a payment record that lacks its link', () => {
  expect(getOtherPaymentContent('vospay', { payment_response: { paymentLinkUrl: 'link' } })).toEqual({
    url: 'link',
  });
  expect(getOtherPaymentContent('cimb_clicks', undefined)).toEqual({
    pageLabel: 'halaman',
    name: 'Octo Clicks',
  });
  expect(getOtherPaymentContent('ovo', {})).toBeNull();
});

test.each([
  ['521111-1117', 'icon', svgIcons.CC_MASTERCARD],
  ['352800-0007', 'image', images.CC_JCB],
  ['361111-0008', 'icon', svgIcons.CC_VISA],
])('the card %s shows an %s', (number, type, icon) => {
  expect(cardSaveIcon(number)).toEqual({ type, icon });
});
