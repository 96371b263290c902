import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import type { PaymentMethod } from '@/types/payment';
import { Image } from '../../Image/Image';
import { InfoLine } from '../../InfoLine/InfoLine';
import { Icon } from '../../icons/Icon';
import { Text } from '../../Text/Text';

interface PaymentMethodRowProps {
  method: PaymentMethod;
  disabled: boolean;
  /** The cart's bank promotion is for this method. */
  isPromoted: boolean;
  onPress: () => void;
}

export function PaymentMethodRow({ method, disabled, isPromoted, onPress }: PaymentMethodRowProps) {
  const account = method.bank_transfer_list;
  const isTransfer = method.category === 'bank_transfer';
  const name = t((isTransfer && account?.bank?.name) || method.name);

  return (
    <View>
      <Pressable
        role="button"
        aria-label={name}
        disabled={disabled}
        onPress={onPress}
        style={[styles.row, disabled && styles.disabled]}
      >
        <Image
          source={{ uri: isTransfer ? account?.logo : method.logo }}
          defaultSource={null}
          style={styles.logo}
        />
        <View style={styles.names}>
          <Text>{name}</Text>
          {method.promo_info ? <Text style={[styles.badge, styles.promo]}>{method.promo_info}</Text> : null}
        </View>
        {method.is_new && (
          <Text type="textBaseBold" style={[styles.badge, styles.new]}>
            NEW
          </Text>
        )}
        <Icon xml={svgIcons.CHEVRON_RIGHT_ICON} width={12} height={12} />
      </Pressable>
      {isPromoted && (
        <InfoLine icon={svgIcons.INFO_ICON}>
          Promo yang kamu pilih hanya berlaku untuk metode pembayaran ini
        </InfoLine>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(12),
    paddingVertical: CustomSpacing(10),
  },
  disabled: { opacity: 0.5 },
  logo: { width: CustomSpacing(52), height: CustomSpacing(26), borderRadius: CustomSpacing(4) },
  names: { flex: 1, alignItems: 'flex-start', gap: CustomSpacing(4) },
  badge: {
    overflow: 'hidden',
    paddingHorizontal: CustomSpacing(6),
    paddingVertical: CustomSpacing(2),
    borderRadius: CustomSpacing(4),
    fontSize: FONT_SIZE.xs,
  },
  promo: { color: Colors.BUTTON_RED, backgroundColor: Colors.ROSSIE_300 },
  new: { color: Colors.WHITE, backgroundColor: Colors.BUTTON_RED },
});
