interface Traits {
  /** Needs no payment step. */
  isDirect?: true;
  /** Paid in the provider's app, while the waiting page counts down. */
  isWallet?: true;
  /** Once its time is up, the payment can be started anew. */
  isRetryable?: true;
  isPayLater?: true;
  isVietnamese?: true;
  /** The waiting page leaves out the guide, which `HowToPay` still shows. */
  waitsWithoutGuide?: true;
}

/** The methods that the app knows. Any other that the back end offers has no traits and takes the fallbacks. */
const METHODS = {
  bank_transfer: {},
  credit_debit_card: {},
  gift_card: {},
  cash_on_delivery: { isDirect: true },
  cash: { isDirect: true },
  gopay: { isWallet: true, isRetryable: true },
  ovo: { isWallet: true, isRetryable: true },
  shopeepay: { isWallet: true, isRetryable: true },
  dana: { isWallet: true },
  linkaja: { isWallet: true },
  atome: { isWallet: true, isPayLater: true, waitsWithoutGuide: true },
  vnpay: { isWallet: true, isVietnamese: true, waitsWithoutGuide: true },
  momo: { isWallet: true, isVietnamese: true },
  kredivo: { isPayLater: true, waitsWithoutGuide: true },
  midtrans_kredivo: { isPayLater: true, waitsWithoutGuide: true },
  vospay: { waitsWithoutGuide: true },
  motion_pay: {},
  indomaret: {},
  cimb_clicks: {},
  kartu_debit_gpn: {},
  bca_virtual_account: {},
  bni_virtual_account: {},
  bri_virtual_account: {},
  mandiri_virtual_account: {},
  permata_virtual_account: {},
} satisfies Record<string, Traits>;

export type PaymentMethodCode = keyof typeof METHODS;

/** What each method has of something; null says that it has none on purpose. */
export type ByMethod<Value> = Record<PaymentMethodCode, Value | null>;

const isKnown = (code: string): code is PaymentMethodCode => Object.hasOwn(METHODS, code);

/** The entry of a method, if the app knows the method and the method has one. */
export const ofMethod = <Value>(table: ByMethod<Value>, code = '') => (isKnown(code) ? table[code] : null);

export const traitsOf = (code: string): Traits => ofMethod<Traits>(METHODS, code) ?? {};

const codesWith = (trait: keyof Traits): readonly string[] =>
  Object.keys(METHODS).filter((code) => traitsOf(code)[trait]);

/** Payment method codes. Every comparison with them is case-sensitive. */
export const PAYMENT_TYPES = {
  BANK_TRANSFER: 'bank_transfer',
  /** Part of a code, as in "bca_virtual_account". */
  VIRTUAL_ACCOUNT: 'virtual_account',
  INDOMARET: 'indomaret',
  /** Part of a code, as in "midtrans_kredivo". */
  KREDIVO: 'kredivo',
  CARD: 'credit_debit_card',
  DIRECT_TRANSACTION: codesWith('isDirect'),
  EWALLET_TRANSACTION: codesWith('isWallet'),
  OPEN_BROWSER_TRANSACTION: [''],
} as const;
