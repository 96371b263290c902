import { useIsFocused } from '@react-navigation/native';
import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel, Image, VideoUrl } from '@/components';
import { useStores } from '@/stores/useStores';
import { CONTENT_WIDTH, CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { Banner } from '@/types/banner';
import { BannerTap } from './BannerTap';
import { isVideo, slideMedia } from './bannerRules';
import { prefetchFirstSlide } from './firstSlide';

export const SLIDE_HEIGHT = 250;

/** With its first slide on show, the home is drawn. */
function useHomeAtRest(slides: Banner[]) {
  const { shopStore } = useStores();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused) return;
    let isLeft = false;
    void prefetchFirstSlide(slides).then(() => {
      if (!isLeft) shopStore.isHomeAtRest = true;
    });
    return () => {
      isLeft = true;
      shopStore.isHomeAtRest = false;
    };
  }, [isFocused, shopStore, slides]);

  return isFocused;
}

function BannerContent({ item, ...place }: { item: Banner; index: number; activeIndex: number }) {
  const url = slideMedia(item);
  return (
    <View style={styles.page}>
      {url && isVideo(url) ? (
        <VideoUrl {...place} useCache url={url} expiredAt={item.end_date} style={styles.media} />
      ) : (
        <BannerTap banner={item} rule="slide">
          <Image
            useCDN
            loading="eager"
            priority="high"
            source={{ uri: url }}
            resizeMode="cover"
            style={styles.media}
          />
        </BannerTap>
      )}
    </View>
  );
}

export const BannerListShop = memo(function BannerListShop({ data }: { data: Banner[] }) {
  const isFocused = useHomeAtRest(data);
  const [activeIndex, setActiveIndex] = useState(0);
  if (data.length === 0) return null;

  return (
    <Carousel
      data={data}
      maxData={10}
      initialNumToRender={1}
      autoScrollDelay={5000}
      paused={!isFocused}
      checkActiveIndex={setActiveIndex}
      renderItem={({ item, index }) => <BannerContent item={item} index={index} activeIndex={activeIndex} />}
    />
  );
});

const styles = StyleSheet.create({
  page: { paddingHorizontal: PAGE_MARGIN },
  media: { width: CONTENT_WIDTH, height: CustomSpacing(SLIDE_HEIGHT), borderRadius: CustomSpacing(8) },
});
