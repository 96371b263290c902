import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { PickupStore } from '@/types/offlineStore';
import { Icon } from '../../icons/Icon';
import { RadioPin } from '../../RadioPin/RadioPin';
import { Text } from '../../Text/Text';
import { canServeCart } from './storeRules';

interface StoreItemProps {
  store: PickupStore;
  isChosen: boolean;
  onChoose: () => void;
  onSeeProducts: () => void;
}

export function StoreItem({ store, isChosen, onChoose, onSeeProducts }: StoreItemProps) {
  const disabled = !canServeCart(store);
  const lacking = t('%s produk tidak tersedia di store ini.').replace(
    '%s',
    String(store.products?.length ?? 0),
  );

  return (
    <View style={styles.item}>
      <Pressable
        role="radio"
        aria-label={store.name}
        aria-checked={isChosen}
        disabled={disabled}
        hitSlop={12}
        style={[styles.row, disabled && styles.dimmed]}
        onPress={onChoose}
      >
        <View style={styles.texts}>
          <Text type="textBaseBold">{store.name}</Text>
          <View style={[Layout.flexRowCenter, styles.distance]}>
            <Icon xml={svgIcons.LOCATION_PINPOINT_ICON} width={14} height={14} fill={Colors.CHARCOAL_400} />
            <Text type="timeLabel">{`${(store.calculatedDistance ?? 0).toFixed(1)} Km`}</Text>
          </View>
        </View>
        <RadioPin checked={isChosen} />
      </Pressable>
      {disabled && (
        <Text type="textBaseSmall" style={styles.note}>
          {`${lacking.toLowerCase()} `}
          <Text role="link" type="textBaseSmallBold" style={styles.link} onPress={onSeeProducts}>
            {t('Lihat Produk')}
          </Text>
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  item: {
    gap: CustomSpacing(8),
    paddingVertical: CustomSpacing(14),
    borderBottomWidth: 1,
    borderColor: Colors.NEUTRAL_200,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(12) },
  texts: { flex: 1, gap: CustomSpacing(6) },
  distance: { gap: CustomSpacing(4) },
  dimmed: { opacity: 0.4 },
  note: { color: Colors.BUTTON_RED },
  link: { color: Colors.BUTTON_RED, textDecorationLine: 'underline' },
});
