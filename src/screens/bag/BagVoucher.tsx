import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Text, TextLink } from '@/components';
import { hasEGift } from '@/components/bag/cartRules';
import { useSignInGate } from '@/hooks/useSignInGate';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import type { Cart } from '@/types/cart';
import type { ShippingOption, ShippingOptions } from '@/types/shipping';
import { formatPriceCurrency } from '@/utils/price';

interface BagVoucherProps {
  cartData: Cart;
  dataShippingMethod: ShippingOptions | null;
  /** The chosen option, where one has been chosen. */
  shipping?: ShippingOption | null;
  onRemove: () => void;
}

/** A free-shipping voucher saves no more than the delivery costs. */
function discountOf({ total_discount_amount = 0, applied_voucher_free_shipping }: Cart, fee = 0) {
  return applied_voucher_free_shipping && fee > 0
    ? Math.min(fee, total_discount_amount)
    : total_discount_amount;
}

/** The discount the cart has won, or else the way to the vouchers and points. */
export function BagVoucher({ cartData, dataShippingMethod, shipping, onRemove }: BagVoucherProps) {
  const navigation = useNavigation();
  const gate = useSignInGate();
  const { cost = 0, actual_shipping_fee: fee = 0 } = dataShippingMethod?.regular ?? {};
  const discount = discountOf(cartData, fee);
  const ribbon = <Icon xml={svgIcons.DISCOUNT_RIBBON_ICON} />;

  if (discount) {
    return (
      <View style={styles.row}>
        {ribbon}
        <Text type="textBaseSmallBold" style={Layout.flex}>
          {t('Kamu mendapatkan diskon %s').replace('%s', formatPriceCurrency(discount))}
        </Text>
        <TextLink label={t('Remove').toUpperCase()} onPress={onRemove} />
      </View>
    );
  }
  if (hasEGift(cartData)) return null;

  const openOffers = () =>
    navigation.navigate('RedeemVoucherScreen', {
      shippingCost: shipping?.cost ?? 0,
      isFreeShipping: (cost < fee && Boolean(cartData.voucher_id)) || shipping?.type === 'self_pick_up',
    });

  return (
    <Pressable role="button" style={styles.row} onPress={() => gate(openOffers)}>
      {ribbon}
      <Text type="textBaseSmallBold" style={Layout.flex}>
        {t('Redeem Vouchers, E-Gift, KIVO Points here')}
      </Text>
      <Icon xml={svgIcons.CHEVRON_RIGHT_ICON} width={16} height={16} fill={Colors.BLACK_NEUTRAL_900} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(8),
    paddingHorizontal: PAGE_MARGIN,
    paddingVertical: CustomSpacing(12),
    backgroundColor: Colors.LAVENDER_BLUSH_2,
  },
});
