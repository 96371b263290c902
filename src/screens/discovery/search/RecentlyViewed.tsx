import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';
import { Image, PillRow, SearchBlock } from '@/components';
import { openProduct } from '@/components/search/openProduct';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import type { Product } from '@/types/product';
import { coverOf } from '@/utils/products';

export function RecentlyViewed({ data }: { data?: readonly Product[] | null }) {
  const navigation = useNavigation();
  if (!data?.length) return null;

  return (
    <SearchBlock heading={t('Recently Viewed')}>
      <PillRow>
        {data.map((product) => (
          <Pressable
            key={product.id}
            role="link"
            aria-label={product.name}
            onPress={() => openProduct(navigation, product)}
          >
            <Image source={{ uri: coverOf(product.images)?.url }} priority="high" style={styles.picture} />
          </Pressable>
        ))}
      </PillRow>
    </SearchBlock>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: CustomSpacing(40),
    height: CustomSpacing(40),
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.NEUTRAL_300,
  },
});
