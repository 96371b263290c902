import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Image } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import type { CollectionProductEntry } from '@/types/collection';

interface ChosenProductsProps {
  products: CollectionProductEntry[];
  onRemove: (product: CollectionProductEntry) => void;
}

export const ChosenProducts = ({ products, onRemove }: ChosenProductsProps) => (
  <FlatList
    horizontal
    data={products}
    keyExtractor={({ id }) => String(id)}
    keyboardShouldPersistTaps="handled"
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.row}
    renderItem={({ item }) => (
      <Pressable
        role="button"
        accessibilityLabel={`${t('REMOVE')} ${item.name}`}
        style={styles.item}
        onPress={() => onRemove(item)}
      >
        <Image source={{ uri: item.image }} style={styles.picture} />
        <View style={styles.cross}>
          <Icon xml={svgIcons.CIRCLE_FILLED_CROSS} width={16} height={16} />
        </View>
      </Pressable>
    )}
  />
);

const styles = StyleSheet.create({
  row: { gap: CustomSpacing(6) },
  item: { paddingTop: CustomSpacing(6), paddingRight: CustomSpacing(6) },
  picture: {
    width: CustomSpacing(48),
    height: CustomSpacing(48),
    borderWidth: 1,
    borderRadius: CustomSpacing(4),
    borderColor: Colors.NEUTRAL_300,
  },
  cross: { position: 'absolute', top: 0, right: 0 },
});
