const DIRECT_TRANSACTION: readonly string[] = ['cash_on_delivery', 'cash'];
const EWALLET_TRANSACTION: readonly string[] = [
  'gopay',
  'ovo',
  'shopeepay',
  'dana',
  'linkaja',
  'atome',
  'vnpay',
  'momo',
];

/** Payment method codes. Every comparison with them is case-sensitive. */
export const PAYMENT_TYPES = {
  BANK_TRANSFER: 'bank_transfer',
  /** Part of a code, as in "bca_virtual_account". */
  VIRTUAL_ACCOUNT: 'virtual_account',
  INDOMARET: 'indomaret',
  /** Part of a code, as in "midtrans_kredivo". */
  KREDIVO: 'kredivo',
  CARD: 'credit_debit_card',
  /** These need no payment step. */
  DIRECT_TRANSACTION,
  EWALLET_TRANSACTION,
  OPEN_BROWSER_TRANSACTION: [''],
} as const;
