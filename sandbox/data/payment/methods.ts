import type { PaymentCategory, PaymentMethod } from '@/types/payment';
import { idOf } from '../../kit/random';
import type { Market } from '../accounts';
import { providerLogo } from './logo';

export type Method = PaymentMethod & { category: PaymentCategory; is_recommended?: boolean };

type Row = [category: PaymentCategory, code: string, name: string, rest?: Partial<Method>];

const manualTransfer = (bank: string, account_number: string): Row => [
  'bank_transfer',
  'bank_transfer',
  'Bank Transfer',
  {
    _id: idOf(`payment method ${bank}`),
    bank_transfer_list: {
      bank: { id: idOf(`bank ${bank}`), name: bank },
      logo: providerLogo(bank),
      account_branch: 'Jakarta',
      account_name: 'PT Tavrine Sandbox',
      account_number,
    },
  },
];

const IN_BOTH: Row[] = [
  ['credit_debit_card', 'credit_debit_card', 'Credit Card / Debit Card'],
  ['others', 'cash_on_delivery', 'Cash on Delivery'],
  ['others', 'gift_card', 'E-Gift Card/Voucher', { _id: '5e5000e517a1de3bb1d7a262' }],
  ['others', 'pay_at_cashier', 'Pay at Cashier'],
];

const ROWS: Record<Market, Row[]> = {
  id: [
    ['e_wallet', 'gopay', 'GoPay', { is_recommended: true, promo_info: 'Cashback 5%' }],
    ['e_wallet', 'ovo', 'OVO'],
    ['e_wallet', 'shopeepay', 'ShopeePay'],
    ['e_wallet', 'dana', 'DANA'],
    ['e_wallet', 'linkaja', 'LinkAja'],
    ['e_wallet', 'motion_pay', 'MotionPay', { is_new: true }],
    ['virtual_account', 'bca_virtual_account', 'BCA Virtual Account'],
    ['virtual_account', 'mandiri_virtual_account', 'Mandiri Virtual Account'],
    ['virtual_account', 'bni_virtual_account', 'BNI Virtual Account'],
    ['virtual_account', 'bri_virtual_account', 'BRI Virtual Account'],
    ['virtual_account', 'permata_virtual_account', 'Permata Virtual Account'],
    manualTransfer('Bank Nusara', '0000111122'),
    manualTransfer('Bank Samudra', '0000333344'),
    ['others', 'midtrans_kredivo', 'Kredivo'],
    ['others', 'atome', 'Atome'],
    ['others', 'vospay', 'Vospay'],
    ['others', 'indomaret', 'Indomaret'],
    ['others', 'cimb_clicks', 'Octo Clicks'],
    ['others', 'kartu_debit_gpn', 'Kartu Debit GPN'],
    ...IN_BOTH,
  ],
  vn: [['e_wallet', 'momo', 'MoMo'], ['e_wallet', 'vnpay', 'VNPay'], ...IN_BOTH],
};

export const methodsOf = (market: Market): Method[] =>
  ROWS[market].map(([category, code, name, rest]) => ({
    _id: idOf(`payment method ${code}`),
    code,
    name,
    category,
    logo: providerLogo(name),
    ...rest,
  }));
