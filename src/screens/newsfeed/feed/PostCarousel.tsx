import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components';
import { CustomSpacing, dimensions } from '@/theme';
import type { NewsfeedPost } from '@/types/newsfeed';

interface PostCarouselProps {
  posts: NewsfeedPost[];
  renderCard: (post: NewsfeedPost) => ReactNode;
}

/** One wide card to a page. */
export function PostCarousel({ posts, renderCard }: PostCarouselProps) {
  return (
    <Carousel
      noAutoScroll
      isPinkDotStyle
      data={posts}
      cardWidth={dimensions.screenWidth}
      renderItem={({ item }) => <View style={styles.page}>{renderCard(item)}</View>}
    />
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', width: dimensions.screenWidth, paddingVertical: CustomSpacing(4) },
});
