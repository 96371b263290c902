import type { Order, OrderPaymentMethod, OrderShipping } from '@/types/order';
import { hash, idOf } from '../../kit/random';
import { inDays } from '../../kit/time';
import { bannerPicture, pickupCodePicture } from '../../pictures/addresses';
import type { Account, Market } from '../accounts';
import { defaultAddressOf } from '../addresses';
import { localAmount } from '../catalog/prices';

const method = (code: string, name: string): OrderPaymentMethod => ({
  id: idOf(`payment method ${code}`),
  code,
  name,
});

export const usualPayment = (market: Market) =>
  market === 'vn' ? method('momo', 'MoMo') : method('bca_virtual_account', 'BCA Virtual Account');

export const cardPayment = () => method('credit_debit_card', 'Credit / Debit Card');

export const cashOnDelivery = () => method('cash_on_delivery', 'Cash on Delivery');

export const manualTransfer = ({ first_name, last_name }: Account): OrderPaymentMethod => ({
  ...method('bank_transfer', 'Bank Transfer'),
  user: {
    bank_name: 'Bank Nirmala',
    account_number: '0000123456',
    account_name: `${first_name} ${last_name}`,
  },
  tavrine: {
    bank_id: idOf('receiving account'),
    bank_name: 'Bank Cakrawala',
    account_name: 'Tavrine',
    account_number: '0000777000',
    account_branch: 'Central',
    logo: bannerPicture({ title: 'Cakrawala', width: 240, height: 80, shapes: [] }),
  },
});

export function delivery(buyer: Account, orderId: string, more: OrderShipping = {}): Partial<Order> {
  const address = defaultAddressOf(buyer);
  return {
    total_shipping: localAmount(15_000, buyer.market),
    shipping: {
      id: idOf(`shipping ${orderId}`),
      delivery_type: 'regular',
      is_delivery_shipping: true,
      carrier: [{ name: buyer.market === 'vn' ? 'Giao Nhanh Sao Mai' : 'Lintas Kilat' }],
      delivery_address: { ...address, id: address?._id },
      ...more,
    },
  };
}

export const SHOPS = {
  id: {
    name: 'Tavrine Senopati',
    address: 'Jl. Kenanga Raya No. 21, Jakarta Selatan',
    latitude: -6.2297,
    longitude: 106.8075,
  },
  vn: {
    name: 'Tavrine Bến Thành',
    address: '25 Đường Hoa Mai, Quận 1, Hồ Chí Minh',
    latitude: 10.7725,
    longitude: 106.698,
  },
};

export const PICKUP_NOTICES = {
  unpaid: {
    id: 'Selesaikan pembayaran agar pesananmu dapat kami siapkan.',
    vn: 'Vui lòng thanh toán để chúng tôi chuẩn bị đơn hàng.',
  },
  paid: {
    id: 'Tunjukkan kode QR di kasir dalam 3 hari.',
    vn: 'Xuất trình mã QR tại quầy trong vòng 3 ngày.',
  },
};

/** What makes an order one that its buyer collects at a store. */
export const pickup = (
  buyer: Pick<Account, '_id' | 'market'>,
  orderId: string,
  { isPaid = true, store = SHOPS[buyer.market] } = {},
): Partial<Order> => ({
  order_type: 'In Store Pickup',
  total_shipping: 0,
  shipping: {
    id: idOf(`shipping ${orderId}`),
    delivery_type: 'self_pick_up',
    pickup_date: inDays(3),
    pick_up_store: store,
  },
  user: { id: buyer._id, guest_qr_code: pickupCodePicture(orderId) },
  guest_qr_code: String(hash(orderId)).slice(0, 6),
  self_pick_up_message: PICKUP_NOTICES[isPaid ? 'paid' : 'unpaid'][buyer.market],
});
