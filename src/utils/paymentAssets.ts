import type { ImageRequireSource } from 'react-native';
import { type IconComponent, images, svgIcons } from '@/assets';
import { type ByMethod, ofMethod } from '@/config/paymentTypes';
import { CustomSpacing } from '@/theme';
import { textAt } from './records';

/** `type` says whether to draw it as a vector icon or as a bitmap. */
export type Logo = { type: 'icon'; icon: IconComponent } | { type: 'image'; icon: ImageRequireSource };

const vector = (icon: IconComponent): Logo => ({ type: 'icon', icon });
const bitmap = (icon: ImageRequireSource): Logo => ({ type: 'image', icon });

type SizedLogo = [logo: Logo, width: number, height: number];

const WAITING = vector(svgIcons.DEFAULT_WAITING_PAYMENT_ICON);

const bank = (icon: IconComponent): SizedLogo => [vector(icon), 60, 25];

const METHOD_LOGOS: ByMethod<SizedLogo> = {
  credit_debit_card: [WAITING, 100, 100],
  ovo: [vector(svgIcons.OVO_ICON), 138, 45],
  indomaret: [vector(svgIcons.INDOMARET_ICON), 141, 48],
  shopeepay: [bitmap(images.SHOPEEPAY_LOGO), 117, 48],
  gopay: [vector(svgIcons.GOPAY_ICON), 200, 45],
  mandiri_virtual_account: bank(svgIcons.MANDIRI_BANK_ICON),
  bni_virtual_account: bank(svgIcons.BNI_BANK_ICON),
  bri_virtual_account: bank(svgIcons.BRIVA_BANK),
  permata_virtual_account: bank(svgIcons.PERMATA_BANK_ICON),
  bca_virtual_account: bank(svgIcons.BCA_BANK_ICON),
  midtrans_kredivo: [bitmap(images.KREDIVO), 140.57, 48],
  vospay: [vector(svgIcons.VOSPAY_ICON), 193, 40],
  atome: [vector(svgIcons.ATOME_ICON), 153, 48],
  linkaja: [vector(svgIcons.LINKAJA_ICON), 58.58, 54],
  motion_pay: [vector(svgIcons.MOTION_PAY), 238, 40],
  cimb_clicks: [bitmap(images.OCTO_CLICKS_LOGO), 144, 40],
  dana: [vector(svgIcons.DANA_ICON), 140, 40],
  kartu_debit_gpn: [vector(svgIcons.GPN_ICON), 102, 120],
  vnpay: [bitmap(images.VN_PAY), 108, 46],
  momo: [bitmap(images.MOMO), 40, 40],
  bank_transfer: null,
  gift_card: null,
  cash_on_delivery: null,
  cash: null,
  kredivo: null,
};

// Banks by name, and codes that only an order from elsewhere can have.
const OTHER_LOGOS = new Map<string | null | undefined, SizedLogo>([
  ['BANK BNI', bank(svgIcons.BNI_BANK_ICON)],
  ['BANK BRI', bank(svgIcons.BRI_BANK_ICON)],
  ['BANK BCA', bank(svgIcons.BCA_BANK_ICON)],
  ['bri_bank_transfer', bank(svgIcons.BRI_BANK_ICON)],
  ['bni_bank_transfer', bank(svgIcons.BNI_BANK_ICON)],
  ['offline_vnpay', [WAITING, 100, 100]],
]);

/** A payment method's logo, with its size already scaled. */
export function getPaymentMethodAsset(code: string | null | undefined) {
  const [logo, width, height] = ofMethod(METHOD_LOGOS, code ?? '') ??
    OTHER_LOGOS.get(code) ?? [WAITING, 130, 40];
  return { ...logo, width: CustomSpacing(width), height: CustomSpacing(height) };
}

/** The page that a method sends the user to. `details` is the order's `payment_response_details`. */
export function getOtherPaymentContent(
  code: string | null | undefined,
  details: object | null | undefined,
): { pageLabel?: string; name?: string; url?: string } | null {
  if (code === 'cimb_clicks')
    return { pageLabel: 'halaman', name: 'Octo Clicks', url: textAt(details, 'web_url') };
  if (code === 'kartu_debit_gpn') return { pageLabel: 'halaman', name: 'B-Secure' };
  if (code === 'vospay') return { url: textAt(details, 'payment_response', 'paymentLinkUrl') };
  return null;
}

/** The brand of a saved card, by its first digits. An unknown brand shows as Visa. */
export function cardSaveIcon(maskedNumber: string | null | undefined): Logo {
  if (maskedNumber?.startsWith('35')) return bitmap(images.CC_JCB);
  if (maskedNumber?.startsWith('37')) return bitmap(images.CC_AMERICAN_EXPRESS);
  return vector(maskedNumber?.startsWith('5') ? svgIcons.CC_MASTERCARD : svgIcons.CC_VISA);
}
