import { Divider } from '@/components';
import type { Order } from '@/types/order';
import type { TroviaProduct } from '@/types/trovia';
import { OrderProductDetails } from '../products/OrderProductDetails';
import { DeliveryAddress } from './DeliveryAddress';
import { OrderPaymentDetails } from './OrderPaymentDetails';

interface OrderSectionsProps {
  order: Order;
  withAddress?: boolean;
  productTrovia?: TroviaProduct[] | null;
}

/** The lower part of both detail pages. */
export const OrderSections = ({ order, withAddress = true, productTrovia }: OrderSectionsProps) => (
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
    <OrderProductDetails data={order} productTrovia={productTrovia} />
  </>
);
