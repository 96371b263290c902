import type { Address } from '@/types/address';
import type { PickupStore } from '@/types/offlineStore';
import type { ShippingOption, ShippingOptions } from '@/types/shipping';
import { idOf } from '../../kit/random';
import type { Market } from '../accounts';
import { localAmount, priceText } from '../catalog/prices';
import { stockInStore, storesOf } from '../offlineStores';
import { type Bill, billOf } from './bill';
import { variantOf } from './cartItem';
import { isPerk, type StoredCart, selectedLines, wording } from './carts';

/** In rupiah. */
const FEES = { nearby: 12_000, far: 28_000, sameDay: 25_000, instant: 40_000 };
const FREE_SHIPPING = { minimum: 250_000, cover: 20_000 };

const PICKUP: ShippingOption = {
  _id: '626a70866bcc1e7e65147ccd',
  type: 'self_pick_up',
  name: 'In-Store Pickup',
  cost: 0,
  actual_shipping_fee: 0,
};

const isNearWarehouse = ({ province }: Address) => /Jakarta|Hồ Chí Minh/.test(province.name);

function regularOption(market: Market, address: Address, { subtotal, shippingCover }: Bill): ShippingOption {
  const fee = localAmount(isNearWarehouse(address) ? FEES.nearby : FEES.far, market);
  const rules = {
    min_order: localAmount(FREE_SHIPPING.minimum, market),
    max_discount: localAmount(FREE_SHIPPING.cover, market),
  };
  const discount = Math.min(
    fee,
    Math.max(shippingCover, subtotal >= rules.min_order ? rules.max_discount : 0),
  );
  const days = wording(market, '2-4 hari kerja', '2-4 ngày làm việc');
  return {
    _id: idOf('shipping regular'),
    type: 'regular',
    code: 'regular',
    name: 'Regular',
    cost: fee - discount,
    actual_shipping_fee: fee,
    shipping_discount: discount,
    free_shipping_wording: wording(
      market,
      `Kamu hemat ongkir ${priceText(discount, market)}.`,
      `Bạn tiết kiệm ${priceText(discount, market)} phí vận chuyển.`,
    ),
    free_shipping_voucher_applied: discount > 0,
    free_shipping_rules: rules,
    is_active_in_time: true,
    expected_delivery_time: days,
    est_delivery_time: wording(
      market,
      `Pesananmu tiba dalam <b>${days}</b>.`,
      `Đơn hàng sẽ đến trong <b>${days}</b>.`,
    ),
  };
}

function courierOptions(market: Market, address: Address, { items }: Bill): ShippingOption[] {
  if (market === 'vn') return [];
  const refusal = isNearWarehouse(address) ? undefined : 'Alamat di luar jangkauan kurir';
  const courier = (type: string, name: string, fee: number, cut_off_time: string) => ({
    _id: idOf(`shipping ${type}`),
    type,
    code: type,
    name,
    cost: fee,
    actual_shipping_fee: fee,
    cut_off_time,
    is_active_in_time: true,
    shipping_err: refusal ?? (address.lat_long ? undefined : 'Belum Pin Point'),
    unavailable_products: items
      .filter((item) => item.is_dangerous || item.is_pre_order)
      .map(({ combination_id }) => ({ combination_id })),
  });
  return [
    courier('express_grab', 'Express - On Delivery', FEES.sameDay, '12:00'),
    courier('instant_grab', 'Instant Delivery', FEES.instant, '16:00'),
  ];
}

/** Nothing without an address to deliver to. */
export function shippingOptions(cart: StoredCart, address: Address | undefined): ShippingOptions | undefined {
  if (!address) return undefined;
  const bill = billOf(cart);
  const canCollect = !bill.items.some((item) => item.is_pre_order || item.aurelot_id || item.egift_info);
  const options = [
    ...courierOptions(cart.market, address, bill),
    regularOption(cart.market, address, bill),
    ...(canCollect ? [PICKUP] : []),
  ];
  return Object.fromEntries(options.map((option) => [option.type, option]));
}

/** Each store with the lines it lacks. Gifts and special prices are left out of a pickup order. */
export function pickupStores(market: Market, cart?: StoredCart): PickupStore[] {
  const lines = cart ? selectedLines(cart).filter((line) => !isPerk(line)) : [];
  return storesOf(market).map((store) => {
    const products = lines.flatMap((line) => {
      const lacks = (part: Pick<typeof line, 'id' | 'quantity'> & { combination_id?: string }) => {
        const { product, combination } = variantOf(market, part);
        return stockInStore(store, product, combination) < line.quantity;
      };
      if (!(line.pack ?? [line]).some(lacks)) return [];
      const { product, combination } = variantOf(market, line);
      const names = { brand_name: product.brand.name, product_name: product.name };
      return [
        {
          id_product: line.id,
          combination_id: line.combination_id,
          image_url: combination.images[0]?.url,
          ...names,
        },
      ];
    });
    const is_out_of_stock = products.length > 0;
    return {
      ...store,
      products,
      is_out_of_stock,
      is_no_products_exists: is_out_of_stock && products.length === lines.length,
    };
  });
}
