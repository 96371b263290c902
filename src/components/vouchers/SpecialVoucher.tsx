import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout, touchSlop } from '@/theme';
import type { Voucher } from '@/types/offers';
import { capitalizeFirstLetterEachWord } from '@/utils/text';
import { useSheet } from '../BaseModal/useSheet';
import { Icon } from '../icons/Icon';
import { PillRow } from '../Pill/Pill';
import { Text } from '../Text/Text';
import { ModalSpecialVoucher } from './ModalSpecialVoucher';
import { SpecialVoucherIcon } from './SpecialVoucherIcon';
import { voucherBadge } from './voucherBadge';

interface SpecialVoucherProps {
  data: Voucher[];
  labelStyle?: StyleProp<TextStyle>;
  /** Added to every chip. */
  container?: StyleProp<ViewStyle>;
}

/** The vouchers of a product, brand or category as chips, and their terms and codes in a sheet. */
export function SpecialVoucher({ data, labelStyle, container }: SpecialVoucherProps) {
  const sheet = useSheet();
  return (
    <View style={styles.block}>
      <Pressable role="button" style={styles.header} onPress={sheet.present}>
        <Icon xml={svgIcons.VOUCHER_ICON} width={21} height={14} />
        <Text type="brandLabel" style={Layout.flex}>
          {t('Special Promo').toUpperCase()}
        </Text>
        <Text type="textBaseBold" style={styles.seeAll}>
          {t('See All')}
        </Text>
      </Pressable>
      <PillRow>
        {data.map((voucher) => (
          <Pressable
            key={voucher._id}
            role="button"
            hitSlop={touchSlop(44, 30)}
            style={[styles.chip, container]}
            onPress={sheet.present}
          >
            <SpecialVoucherIcon
              discount_type={voucherBadge(voucher, 'chip')}
              iconSize={9}
              iconContainerSize={17.5}
            />
            <Text type="textBaseSmall" style={labelStyle}>
              {capitalizeFirstLetterEachWord(voucher.name)}
            </Text>
          </Pressable>
        ))}
      </PillRow>
      <ModalSpecialVoucher sheet={sheet} content={data} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingBottom: CustomSpacing(16) },
  header: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(8), padding: CustomSpacing(16) },
  seeAll: { color: Colors.BUTTON_RED },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(6),
    paddingVertical: CustomSpacing(6),
    paddingHorizontal: CustomSpacing(10),
    borderRadius: CustomSpacing(16),
    backgroundColor: Colors.ROSSIE_200,
  },
});
