import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Divider, Icon, Text } from '@/components';
import { hasEGift, POINT_VALUE } from '@/components/bag/cartRules';
import { PointIcon } from '@/components/checkout/PointIcon';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { Cart } from '@/types/cart';
import { formatPriceCurrency } from '@/utils/price';
import { isVietnam } from '@/utils/session';
import { truncateString } from '@/utils/text';
import { amountDue, type OrderDraft, orderTotal, pickupDeduction } from './orderRules';
import { ShippingFee } from './shipping/ShippingFee';

const Line = ({ label, children }: PropsWithChildren<{ label: ReactNode }>) => (
  <View style={styles.line}>
    {typeof label === 'string' ? <Text style={Layout.flex}>{label}</Text> : label}
    {children}
  </View>
);

const Discount = ({ amount }: { amount?: number }) => (
  <Text style={styles.red}>{`-${formatPriceCurrency(amount)}`}</Text>
);

const troviaSubtotal = ({ total_amount, total_point }: Cart) =>
  [total_amount && formatPriceCurrency(total_amount), total_point].filter(Boolean).join(' + ') || '0';

export function CheckoutFooterSection({ draft }: { draft: OrderDraft }) {
  const { cart, shipping } = draft;
  const { is_beauty_trovia: isTrovia, bank_promotion_voucher_applied: promotion, point_applied } = cart;
  const paysPoints = Boolean(isTrovia && cart.total_point);
  const extraBag = cart.extra_bag_rules?.[0];

  return (
    <View style={styles.footer}>
      <Line label={t('Subtotal')}>
        <Text>
          {isTrovia
            ? troviaSubtotal(cart)
            : formatPriceCurrency((cart.total_amount ?? 0) - pickupDeduction(draft))}
        </Text>
        {paysPoints && <PointIcon />}
      </Line>
      {!hasEGift(cart) && (
        <View>
          <Line label={t('Shipping Cost')}>
            <ShippingFee option={shipping}>
              <Text>{shipping?.cost ? formatPriceCurrency(shipping.cost) : 'FREE!'}</Text>
            </ShippingFee>
          </Line>
          <Text type="textBaseSmall" style={styles.grey}>
            {t('Berat produk %s').replace('%s', `${cart.total_weight ?? 0}kg`)}
          </Text>
        </View>
      )}
      {extraBag && (
        <Line label={truncateString(extraBag.name, 20)}>
          <Text>{formatPriceCurrency(extraBag.fee)}</Text>
        </Line>
      )}
      {cart.voucher_code && !cart.applied_voucher_free_shipping ? (
        <Line label={t('Voucher %s').replace('%s', `(${truncateString(cart.voucher_code, 20)})`)}>
          <Discount amount={cart.voucher_amount} />
        </Line>
      ) : null}
      {promotion?.amount ? (
        <Line label={`Promo (${truncateString(promotion.bank_name ?? '', 20)})`}>
          <Discount amount={promotion.amount} />
        </Line>
      ) : null}
      {isTrovia ? (
        <Line label="Convenience Fee">
          {cart.convenience_fee === 0 ? (
            <Text type="textBaseBold">Free!</Text>
          ) : (
            <Text>{formatPriceCurrency(cart.convenience_fee)}</Text>
          )}
        </Line>
      ) : null}
      {point_applied ? (
        <Line label={<Text type="textBaseBold">{point_applied}</Text>}>
          <PointIcon />
          <Text style={Layout.flex}>KIVO Points</Text>
          <Discount amount={point_applied * POINT_VALUE} />
        </Line>
      ) : null}
      <Divider size={1} color={Colors.NEUTRAL_300} />
      <Line
        label={
          <Text type="baseMediumBold" style={Layout.flex}>
            {t('Total')}
          </Text>
        }
      >
        <Text type="baseMediumBold">
          {paysPoints
            ? `${formatPriceCurrency(orderTotal(draft))} + ${cart.total_point}`
            : formatPriceCurrency(amountDue(draft))}
        </Text>
        {paysPoints && <PointIcon size={16} />}
      </Line>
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
  red: { color: Colors.BUTTON_RED },
  grey: { color: Colors.CHARCOAL_400 },
});
