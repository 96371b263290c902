import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Discount, Divider, Icon, PointIcon, PriceLine, Text } from '@/components';
import { hasEGift, POINT_VALUE } from '@/components/bag/cartRules';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { Cart } from '@/types/cart';
import type { ShippingOption } from '@/types/shipping';
import { formatPriceCurrency } from '@/utils/price';
import { isVietnam } from '@/utils/session';
import { truncateString } from '@/utils/text';
import { amountDue, type OrderDraft, orderTotal, pickupDeduction } from './orderRules';
import { ShippingFee } from './shipping/ShippingFee';

const troviaSubtotal = ({ total_amount, total_point }: Cart) =>
  [total_amount && formatPriceCurrency(total_amount), total_point].filter(Boolean).join(' + ') || '0';

const deliveryText = (option?: ShippingOption) => (option?.cost ? formatPriceCurrency(option.cost) : 'FREE!');

const totalText = (draft: OrderDraft) =>
  draft.cart.is_beauty_trovia && draft.cart.total_point
    ? `${formatPriceCurrency(orderTotal(draft))} + ${draft.cart.total_point}`
    : formatPriceCurrency(amountDue(draft));

interface CheckoutFooterSectionProps {
  draft: OrderDraft;
  /** The cart has changed since it was fetched, so its total is unknown. */
  isOutdated: boolean;
}

export function CheckoutFooterSection({ draft, isOutdated }: CheckoutFooterSectionProps) {
  const { cart, shipping } = draft;
  const { is_beauty_trovia: isTrovia, bank_promotion_voucher_applied: promotion, point_applied } = cart;
  const paysPoints = Boolean(isTrovia && cart.total_point);
  const extraBag = cart.extra_bag_rules?.[0];
  // Until a delivery option counts, nobody knows what the order costs.
  const isPriced = shipping !== undefined || hasEGift(cart);
  const hasTotal = isPriced && !isOutdated;

  return (
    <View style={styles.footer}>
      <PriceLine label={t('Subtotal')}>
        <Text>
          {isTrovia
            ? troviaSubtotal(cart)
            : formatPriceCurrency((cart.total_amount ?? 0) - pickupDeduction(draft))}
        </Text>
        {paysPoints && <PointIcon />}
      </PriceLine>
      {!hasEGift(cart) && (
        <View>
          <PriceLine label={t('Shipping Cost')}>
            <ShippingFee option={shipping}>
              <Text>{isPriced ? deliveryText(shipping) : '-'}</Text>
            </ShippingFee>
          </PriceLine>
          <Text type="textBaseSmall" style={styles.grey}>
            {t('Berat produk %s').replace('%s', `${cart.total_weight ?? 0}kg`)}
          </Text>
        </View>
      )}
      {extraBag && (
        <PriceLine label={truncateString(extraBag.name, 20)}>
          <Text>{formatPriceCurrency(extraBag.fee)}</Text>
        </PriceLine>
      )}
      {cart.voucher_code && !cart.applied_voucher_free_shipping ? (
        <PriceLine label={t('Voucher %s').replace('%s', `(${truncateString(cart.voucher_code, 20)})`)}>
          <Discount amount={cart.voucher_amount} />
        </PriceLine>
      ) : null}
      {promotion?.amount ? (
        <PriceLine label={`Promo (${truncateString(promotion.bank_name ?? '', 20)})`}>
          <Discount amount={promotion.amount} />
        </PriceLine>
      ) : null}
      {isTrovia ? (
        <PriceLine label="Convenience Fee">
          {cart.convenience_fee === 0 ? (
            <Text type="textBaseBold">Free!</Text>
          ) : (
            <Text>{formatPriceCurrency(cart.convenience_fee)}</Text>
          )}
        </PriceLine>
      ) : null}
      {point_applied ? (
        <PriceLine label={<Text type="textBaseBold">{point_applied}</Text>}>
          <PointIcon />
          <Text style={Layout.flex}>KIVO Points</Text>
          <Discount amount={point_applied * POINT_VALUE} />
        </PriceLine>
      ) : null}
      <Divider size={1} color={Colors.NEUTRAL_300} />
      <PriceLine
        label={
          <Text type="baseMediumBold" style={Layout.flex}>
            {t('Total')}
          </Text>
        }
      >
        <Text type="baseMediumBold">{hasTotal ? totalText(draft) : '-'}</Text>
        {hasTotal && paysPoints && <PointIcon size={16} />}
      </PriceLine>
      {!isTrovia && (
        <View style={styles.line}>
          <Icon
            xml={isVietnam() ? svgIcons.VN_NO_FEE_ICON : svgIcons.RP_NO_FEE_ICON}
            width={14}
            height={14}
          />
          <Text type="textBaseSmall" style={styles.grey}>
            {t('WITHOUT_EXTRA_FEE')}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: CustomSpacing(10), padding: CustomSpacing(16) },
  line: { ...Layout.flexRowCenter, gap: CustomSpacing(4) },
  grey: { flexShrink: 1, color: Colors.CHARCOAL_400 },
});
