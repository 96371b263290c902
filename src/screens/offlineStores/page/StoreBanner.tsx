import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Carousel, Image } from '@/components';
import { CONTENT_WIDTH, CustomSpacing, dimensions } from '@/theme';
import type { Banner } from '@/types/banner';
import { pictureOfType, targetOf } from '@/utils/banners';
import { getScreen } from '@/utils/getScreen';

interface StoreBannerProps {
  banners?: Banner[];
  store_id: string;
}

const SIZE = { width: CONTENT_WIDTH, height: (CONTENT_WIDTH * 9) / 16 };

const pictureOf = (banner: Banner) => pictureOfType(banner, 'mobile_web');

export const StoreBanner = memo(function StoreBanner({ banners = [], store_id }: StoreBannerProps) {
  const navigation = useNavigation();
  const own = banners.filter(
    (banner) => banner.stores?.some(({ id }) => id === store_id) && pictureOf(banner),
  );

  function open(tapped: Banner) {
    const first = banners.find((banner) => pictureOf(banner) === pictureOf(tapped)) ?? tapped;
    getScreen({ ...targetOf(first), navigation });
  }

  if (own.length === 0) return null;
  return (
    <View style={styles.section}>
      <Carousel
        isPinkDotStyle
        data={own}
        autoScrollDelay={4000}
        cardWidth={dimensions.screenWidth}
        renderItem={({ item }) => (
          <Pressable role="link" aria-label={item.title} style={styles.page} onPress={() => open(item)}>
            <Image source={{ uri: pictureOf(item) }} style={styles.picture} />
          </Pressable>
        )}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  section: { marginBottom: CustomSpacing(24) },
  page: { alignItems: 'center', width: dimensions.screenWidth },
  picture: { ...SIZE, borderRadius: 8 },
});
