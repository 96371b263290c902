import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSpacing, dimensions, PAGE_MARGIN } from '@/theme';
import type { SectionBanner } from '@/types/campaign';
import { Carousel } from '../../Carousel/Carousel';
import { BannerButton } from '../BannerButton';
import { BannerPicture } from '../BannerPicture';
import type { BannerLinkKind } from '../bannerLink';
import type { BannerShape } from '../metrics';

interface BannerPagesProps {
  banners: SectionBanner[] | undefined;
  link: BannerLinkKind;
  shape?: BannerShape;
  isSlider?: boolean;
  dotsAtEnd?: boolean;
  radius?: number;
  /** Between stacked banners. */
  gap?: number;
  /** Drawn over every picture. */
  overlay?: ReactNode;
}

/** Page-wide banners, stacked or in a carousel. */
export function BannerPages({
  banners,
  link,
  shape = 'page',
  isSlider,
  dotsAtEnd,
  radius,
  gap = 8,
  overlay,
}: BannerPagesProps) {
  if (!banners?.length) return null;

  const renderItem = ({ item, index }: { item: SectionBanner; index: number }) => (
    <BannerButton key={index} banner={item} link={link} style={styles.page}>
      <BannerPicture banner={item} shape={shape} radius={radius} />
      {overlay}
    </BannerButton>
  );

  return (
    <View style={[styles.block, { gap: CustomSpacing(gap) }]}>
      {isSlider ? (
        <Carousel
          noAutoScroll
          data={banners}
          renderItem={renderItem}
          dotsStyleContainer={dotsAtEnd && styles.dots}
        />
      ) : (
        banners.map((item, index) => renderItem({ item, index }))
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: CustomSpacing(16) },
  page: { width: dimensions.screenWidth, paddingHorizontal: PAGE_MARGIN },
  dots: { alignSelf: 'flex-end', marginRight: PAGE_MARGIN },
});
