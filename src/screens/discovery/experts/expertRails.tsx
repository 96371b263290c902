import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/assets';
import { Carousel, Image } from '@/components';
import { CONTENT_WIDTH, CustomSpacing, dimensions, PAGE_MARGIN } from '@/theme';
import type { Banner } from '@/types/banner';
import type { ExpertUser } from '@/types/communityUser';
import { bannerSource } from '../bannerSource';
import { useOpenExpert } from './useOpenExpert';

export function ExpertBanners({ banners }: { banners: readonly Banner[] | null }) {
  if (!banners?.length) return null;
  // Of several, the next one shows at the edge.
  const width = CONTENT_WIDTH - (banners.length > 1 ? CustomSpacing(30) : 0);

  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.banners}>
      {banners.map((banner) => (
        <Image
          key={banner._id}
          source={bannerSource(banner)}
          defaultSource={images.DEFAULT_AVATAR}
          resizeMode="cover"
          style={[styles.banner, { width, height: width / 2 }]}
        />
      ))}
    </ScrollView>
  );
}

export function FeaturedExperts({ groups }: { groups: ExpertUser[][] | null }) {
  const open = useOpenExpert();
  if (!groups) return null;

  return (
    <Carousel
      noAutoScroll
      isPinkDotStyle
      data={groups}
      renderItem={({ item: group }) => (
        <View style={styles.group}>
          {group.map((expert) => (
            <Pressable key={expert.id} role="link" aria-label={expert.name} onPress={() => open(expert)}>
              <Image
                source={{ uri: expert.meet_your_expert_banner }}
                defaultSource={images.DEFAULT_AVATAR}
                resizeMode="contain"
                style={styles.portrait}
              />
            </Pressable>
          ))}
        </View>
      )}
    />
  );
}

const GAP = CustomSpacing(8);
const PORTRAIT_WIDTH = (CONTENT_WIDTH - 2 * GAP) / 3;

const styles = StyleSheet.create({
  banners: { gap: GAP, padding: PAGE_MARGIN },
  banner: { borderRadius: CustomSpacing(8) },
  group: { flexDirection: 'row', gap: GAP, width: dimensions.screenWidth, paddingHorizontal: PAGE_MARGIN },
  portrait: { width: PORTRAIT_WIDTH, height: (PORTRAIT_WIDTH * 16) / 9, borderRadius: CustomSpacing(8) },
});
