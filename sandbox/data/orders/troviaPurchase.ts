import type { Order } from '@/types/order';
import type { OrderProduct } from '@/types/orderProduct';
import type { Market } from '../accounts';
import { troviaPrice } from '../cart/priceRules';
import { catalogueId, catalogueProducts } from '../trovia/catalogues';
import { orderLine, sum } from './buildOrder';

/** What makes an order one from the Trovia catalogue: a line paid with points and a line paid with money. */
export function troviaPurchase(market: Market): Partial<Order> {
  const aurelot_id = catalogueId('exclusive');
  const products = catalogueProducts(aurelot_id, market)
    ?.slice(0, 2)
    .map((product, index): OrderProduct => {
      const line = { ...orderLine(product, product.combinations[1]), aurelot_id };
      const { value_point, value_amount } = troviaPrice(line.price ?? 0);
      return index === 0
        ? { ...line, buy_option: 'point', total_point: value_point, price_after_discount: 0 }
        : { ...line, buy_option: 'amount', price_after_discount: value_amount };
    });

  return { is_beauty_trovia: true, products, total_point: sum(products, (line) => line.total_point) };
}
