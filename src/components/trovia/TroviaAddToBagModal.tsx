import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { TroviaProduct } from '@/types/trovia';
import { coverOf } from '@/utils/products';
import { OpenSheet } from '../BaseModal/OpenSheet';
import { GlobalButton } from '../GlobalButton/GlobalButton';
import { Image } from '../Image/Image';
import { Icon } from '../icons/Icon';
import { Text } from '../Text/Text';

interface TroviaAddToBagModalProps {
  data: TroviaProduct;
  onPress: () => void;
  onClose: () => void;
}

/** Confirms the add of a Trovia product. Open for as long as it is mounted. */
export function TroviaAddToBagModal({ data, onPress, onClose }: TroviaAddToBagModalProps) {
  const cover = coverOf(data.images);

  return (
    <OpenSheet
      enableDynamicSizing
      bottomSafeAreaHeight
      headerParams={{ title: 'ADDED TO BAG' }}
      onClose={onClose}
    >
      <View style={styles.content}>
        <View style={styles.news}>
          <Icon xml={svgIcons.ADDED_TO_BAG_ICON} width={77} height={77} />
          <Text type="baseMediumBold">Added to Bag</Text>
        </View>
        <View style={styles.product}>
          {cover && <Image source={{ uri: cover.url }} style={styles.picture} />}
          <View style={styles.names}>
            <Text type="brandLabel">{data.brand?.name}</Text>
            <Text>{data.name}</Text>
          </View>
        </View>
        <GlobalButton size="xlarge" label="Go To Shopping Bag" onPress={onPress} />
      </View>
    </OpenSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: CustomSpacing(16), paddingHorizontal: PAGE_MARGIN },
  news: { alignItems: 'center', gap: CustomSpacing(8) },
  product: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(12),
    padding: CustomSpacing(12),
    borderRadius: 8,
    backgroundColor: Colors.NEUTRAL_100,
  },
  picture: { width: CustomSpacing(64), height: CustomSpacing(64) },
  names: { flex: 1, gap: CustomSpacing(4) },
});
