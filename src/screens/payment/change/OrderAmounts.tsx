import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Discount, Divider, InfoLine, PointIcon, PriceLine, Text } from '@/components';
import { POINT_VALUE } from '@/components/bag/cartRules';
import { paymentStyles } from '@/components/payment/parts/paymentStyles';
import { t } from '@/i18n';
import { Colors, Layout } from '@/theme';
import type { Order } from '@/types/order';
import { formatPriceCurrency } from '@/utils/price';
import { truncateString } from '@/utils/text';
import { totalAfterChange, voucherDiscount } from './editPaymentRequest';

export function OrderAmounts({ order }: { order: Partial<Order> }) {
  const { total_shipping: shipping, total_redeem_point: points } = order;
  const extraBag = order.extra_bag_rules?.[0];
  const voucherCode = order.voucher_applied?.code;

  return (
    <View style={paymentStyles.lines}>
      <PriceLine label={t('Subtotal')}>
        <Text>{formatPriceCurrency(order.price)}</Text>
      </PriceLine>
      <View>
        <PriceLine label="Shipping Cost">
          {shipping === 0 && order.total_original_shipping ? (
            <Text style={styles.waived}>{formatPriceCurrency(order.total_original_shipping)}</Text>
          ) : null}
          <Text>{shipping === 0 ? 'FREE!' : formatPriceCurrency(shipping)}</Text>
        </PriceLine>
        <Text type="timeLabel">{`Berat produk ${order.total_weight ?? 0}kg`}</Text>
      </View>
      {extraBag && (
        <PriceLine label={truncateString(extraBag.name ?? '', 20)}>
          <Text>{formatPriceCurrency(extraBag.fee)}</Text>
        </PriceLine>
      )}
      {voucherCode ? (
        <PriceLine label={`Promo (${truncateString(voucherCode, 20)})`}>
          <Discount amount={voucherDiscount(order)} />
        </PriceLine>
      ) : null}
      {points ? (
        <PriceLine label={<Text type="textBaseBold">{points}</Text>}>
          <PointIcon />
          <Text style={Layout.flex}>Kivo Points</Text>
          <Discount amount={order.total_redeem_point_discount || points * POINT_VALUE} />
        </PriceLine>
      ) : null}
      <Divider size={1} color={Colors.NEUTRAL_300} />
      <View style={Layout.flexRowBetween}>
        <Text type="baseMediumBold">Total</Text>
        <Text type="baseMediumBold">{formatPriceCurrency(totalAfterChange(order))}</Text>
      </View>
      <InfoLine icon={svgIcons.RP_NO_FEE_ICON} textStyle={paymentStyles.grey}>
        Tanpa biaya tambahan
      </InfoLine>
    </View>
  );
}

const styles = StyleSheet.create({
  waived: { color: Colors.BUTTON_RED, textDecorationLine: 'line-through' },
});
