import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';
import { Carousel, Image } from '@/components';
import { dimensions } from '@/theme';
import type { Promotion } from '@/types/banner';
import { pictureOfType } from '@/utils/banners';
import { followPromotion } from './followPromotion';

export function BigBanners({ promotions }: { promotions: Promotion[] }) {
  const navigation = useNavigation();
  return (
    <Carousel
      noAutoScroll
      data={promotions}
      renderItem={({ item }) => (
        <Pressable
          role="link"
          aria-label={item.title}
          disabled={!item.more_info?.page_type || !item.more_info.value_type}
          onPress={() => followPromotion(item, navigation)}
        >
          <Image
            resizeMode="cover"
            source={{ uri: pictureOfType(item, 'mobile_web') }}
            style={styles.picture}
          />
        </Pressable>
      )}
    />
  );
}

const styles = StyleSheet.create({
  picture: { width: dimensions.screenWidth, aspectRatio: 8 / 3 },
});
