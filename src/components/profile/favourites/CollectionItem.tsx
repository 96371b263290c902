import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { Collection } from '@/types/collection';
import { Icon } from '../../icons/Icon';
import { Text } from '../../Text/Text';

interface CollectionItemProps {
  collectionData: Collection;
  isFeatured: boolean;
  onPress: () => void;
}

export const ProductCount = ({ collection }: { collection: Collection }) => (
  <Text type="timeLabel">{`${collection.total_products ?? 0} ${t('PRODUCTS')}`}</Text>
);

export const CollectionItem = ({ collectionData, isFeatured, onPress }: CollectionItemProps) => (
  <Pressable
    role="checkbox"
    aria-checked={isFeatured}
    style={[styles.row, isFeatured && styles.featured]}
    onPress={onPress}
  >
    <View style={styles.texts}>
      <Text type="textBaseBold" style={styles.title}>
        {collectionData.title}
      </Text>
      <ProductCount collection={collectionData} />
    </View>
    <View style={[styles.circle, isFeatured && styles.filled]}>
      {isFeatured && <Icon xml={svgIcons.WHITE_CHECK_MARK} width={12} height={12} />}
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(12),
    padding: CustomSpacing(12),
    borderWidth: 1,
    borderRadius: CustomSpacing(8),
    borderColor: Colors.NEUTRAL_300,
  },
  featured: { borderColor: Colors.FLAMINGO },
  texts: { flex: 1, gap: CustomSpacing(4) },
  title: { textTransform: 'uppercase' },
  circle: {
    ...Layout.flexCenterMid,
    width: CustomSpacing(20),
    height: CustomSpacing(20),
    borderWidth: 1,
    borderRadius: CustomSpacing(10),
    borderColor: Colors.NEUTRAL_400,
  },
  filled: { borderColor: Colors.FLAMINGO, backgroundColor: Colors.FLAMINGO },
});
