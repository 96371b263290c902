import type { TroviaAdd } from '@/components';
import { t } from '@/i18n';
import type { Order } from '@/types/order';
import type { TroviaProduct } from '@/types/trovia';
import { isDelivered } from '../orderRules';
import { PreOrderMessage, ReviewHint } from '../parts/notices';
import { Section } from '../sections/Section';
import { OrderProductItem } from './OrderProductItem';

export function OrderProductDetails({
  data,
  productTrovia,
  onQuickView,
}: {
  data: Order;
  productTrovia?: TroviaProduct[] | null;
  onQuickView?: TroviaAdd['openQuickView'];
}) {
  const { products = [], free_products } = data;
  const lines = [...products, ...(free_products ?? [])];
  const invitesReview =
    isDelivered(data) && products.some((line) => line.is_active_in_review && line.is_reviewed === false);

  return (
    <Section title={t('Product Details')}>
      <PreOrderMessage line={products[0]} />
      {invitesReview && <ReviewHint />}
      {[...lines.entries()].map(([place, line]) => (
        <OrderProductItem
          key={place}
          order={data}
          product={line}
          isFreeProduct={place >= products.length}
          onQuickView={onQuickView}
          troviaProduct={productTrovia?.find(({ id }) => id === line.id)}
        />
      ))}
    </Section>
  );
}
