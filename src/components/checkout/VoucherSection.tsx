import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { images, svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import type { Cart } from '@/types/cart';
import type { ShippingOption } from '@/types/shipping';
import { formatPriceCurrency } from '@/utils/price';
import { GlobalButton } from '../GlobalButton/GlobalButton';
import { Image } from '../Image/Image';
import { Icon } from '../icons/Icon';
import { Text } from '../Text/Text';
import { CheckoutBlock } from './CheckoutBlock';

interface VoucherSectionProps {
  data: Pick<Cart, 'applied_voucher_free_shipping' | 'total_discount_amount'>;
  onRemove: () => void;
  shipping?: ShippingOption | null;
  isLoading?: boolean;
}

const shipsFree = ({ type, cost, actual_shipping_fee = 0 }: ShippingOption) =>
  cost === 0 || cost < actual_shipping_fee || type === 'self_pick_up';

export function VoucherSection({ data, onRemove, shipping, isLoading }: VoucherSectionProps) {
  const navigation = useNavigation();
  const total = data.total_discount_amount ?? 0;
  const discount = data.applied_voucher_free_shipping
    ? Math.min(shipping?.actual_shipping_fee ?? total, total)
    : total;

  const openRewards = () =>
    navigation.navigate('RedeemVoucherScreen', {
      shippingCost: shipping?.cost,
      isFreeShipping: shipping ? shipsFree(shipping) : false,
    });

  return (
    <CheckoutBlock title={t('Redeem Your Rewards')}>
      <Pressable role="button" disabled={discount > 0} onPress={openRewards}>
        <Image
          source={images.RIBBON_BG_IMG_2}
          resizeMode="stretch"
          useLoader={false}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.ribbon}>
          <Icon xml={svgIcons.DISCOUNT_RIBBON_ICON} width={24} height={24} />
          <Text type="textBaseBold" style={Layout.flex}>
            {discount
              ? t('Kamu mendapatkan diskon %s').replace('%s', formatPriceCurrency(discount))
              : t('Voucher, E-Gifts & KIVO Points')}
          </Text>
          <Icon xml={svgIcons.CHEVRON_RIGHT_ICON} fill={Colors.BUTTON_RED} width={8} height={14} />
        </View>
      </Pressable>
      {discount > 0 || data.applied_voucher_free_shipping ? (
        <GlobalButton
          type="outline"
          size="large36"
          label={t('Cancel Redeem')}
          disabled={isLoading}
          onPress={onRemove}
        />
      ) : null}
    </CheckoutBlock>
  );
}

const styles = StyleSheet.create({
  ribbon: {
    ...Layout.flexRowCenter,
    gap: CustomSpacing(8),
    minHeight: CustomSpacing(50),
    paddingHorizontal: PAGE_MARGIN,
  },
});
