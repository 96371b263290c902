import { useNavigation } from '@react-navigation/native';
import { FlatList, Pressable, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Colors, CustomSpacing } from '@/theme';
import type { Brand } from '@/types/brand';
import type { StackNavigation } from '@/types/navigation';
import { Image } from '../Image/Image';
import { BrandRail } from '../skeletons/shopSkeletons';
import { Text } from '../Text/Text';

interface FeaturedBrandListProps {
  /** A skeleton shows while it is missing. */
  data?: readonly Brand[] | null;
  noTitle?: boolean;
  headerTitle?: string;
  titleStyle?: StyleProp<TextStyle>;
  titlePaddingHorizontal?: number;
  borderColor?: string;
  /** In design units, like the two beside it. */
  initialListSpace?: number;
  spacing?: number;
  handleTracker?: (click: 'suggested_brand_click') => void;
}

const LOGO = { width: CustomSpacing(88), height: CustomSpacing(44) };

export function FeaturedBrandList({
  data,
  noTitle,
  headerTitle = 'Featured Brands',
  titleStyle,
  titlePaddingHorizontal = 0,
  borderColor = Colors.NEUTRAL_300,
  initialListSpace = 0,
  spacing = 12,
  handleTracker,
}: FeaturedBrandListProps) {
  const navigation = useNavigation<StackNavigation>();

  function open(brand: Brand) {
    // A second tap would push a second page.
    if (!navigation.isFocused()) return;
    navigation.push('BrandsScreen', { title: brand.name, id: brand.my_kivo_sql_id, brand });
    handleTracker?.('suggested_brand_click');
  }

  return (
    <View style={styles.block}>
      {!noTitle && (
        <Text
          role="heading"
          type="ratingLabel"
          style={[{ paddingHorizontal: CustomSpacing(titlePaddingHorizontal) }, titleStyle]}
        >
          {headerTitle}
        </Text>
      )}
      {data ? (
        <FlatList
          horizontal
          data={data}
          maxToRenderPerBatch={6}
          windowSize={6}
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={{ paddingLeft: CustomSpacing(initialListSpace) }}
          keyExtractor={({ _id, name }) => _id ?? name}
          renderItem={({ item }) => (
            <Pressable
              role="link"
              aria-label={item.name}
              style={[styles.box, { borderColor, marginRight: CustomSpacing(spacing) }]}
              onPress={() => open(item)}
            >
              <Image source={{ uri: item.logo }} style={LOGO} />
            </Pressable>
          )}
        />
      ) : (
        <BrandRail {...LOGO} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: CustomSpacing(12) },
  box: { padding: CustomSpacing(4), borderWidth: 1, borderRadius: 4, backgroundColor: Colors.WHITE },
});
