import { Divider, type TroviaAdd } from '@/components';
import type { Order } from '@/types/order';
import type { TroviaProduct } from '@/types/trovia';
import { OrderProductDetails } from '../products/OrderProductDetails';
import { DeliveryAddress } from './DeliveryAddress';
import { OrderPaymentDetails } from './OrderPaymentDetails';

interface OrderSectionsProps {
  order: Order;
  withAddress?: boolean;
  productTrovia?: TroviaProduct[] | null;
  onQuickView?: TroviaAdd['openQuickView'];
}

/** The lower part of both detail pages. */
export const OrderSections = ({ order, withAddress = true, ...trovia }: OrderSectionsProps) => (
  <>
    <Divider size={6} />
    {withAddress && (
      <>
        <DeliveryAddress data={order} />
        <Divider size={6} />
      </>
    )}
    <OrderPaymentDetails data={order} />
    <Divider size={6} />
    <OrderProductDetails data={order} {...trovia} />
  </>
);
