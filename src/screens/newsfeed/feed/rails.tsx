import { ScrollView, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Carousel } from '@/components';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { NewsfeedPost } from '@/types/newsfeed';
import { cardStyles } from '../cards/cardStyles';
import { NewsfeedArticleCard } from '../cards/NewsfeedArticleCard';
import { NewsfeedCollectionCard } from '../cards/NewsfeedCollectionCard';
import { NewsfeedReviewCard } from '../cards/NewsfeedReviewCard';
import { NewsfeedShortVideoCard } from '../cards/NewsfeedShortVideoCard';
import { PostCarousel } from './PostCarousel';
import { Rail } from './Rail';

export const NewsfeedShortVideoList = ({ videos }: { videos: NewsfeedPost[] }) => (
  <Rail icon={svgIcons.VIDEO_PLAY_ICON} title="Videos">
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {videos.map((post) => (
        <NewsfeedShortVideoCard key={post._id} data={post} />
      ))}
    </ScrollView>
  </Rail>
);

export const NewsfeedArticlesList = ({ articles }: { articles: NewsfeedPost[] }) => (
  <Rail icon={svgIcons.ARTICLES_ICON} title="Articles" tint={Colors.WHITE_SNOW}>
    <View style={cardStyles.grid}>
      {articles.map((post) => (
        <NewsfeedArticleCard key={post._id} data={post} />
      ))}
    </View>
  </Rail>
);

export const NewsfeedReviewList = ({ reviews }: { reviews: NewsfeedPost[] }) => (
  <Rail icon={svgIcons.STAR_CHAT} title="Review" tint={Colors.LAVENDER_BLUSH_100}>
    <PostCarousel posts={reviews} renderCard={(post) => <NewsfeedReviewCard data={post} />} />
  </Rail>
);

export const NewsfeedCollectionList = ({ collections }: { collections: NewsfeedPost[] }) => (
  <Rail isLast icon={svgIcons.ADD_COLLECTION_ICON} title="Collection">
    <Carousel
      noAutoScroll
      isPinkDotStyle
      pagingEnabled={false}
      data={collections}
      cardWidth={CustomSpacing(129)}
      carouselContentContainerStyle={styles.cards}
      renderItem={({ item }) => <NewsfeedCollectionCard data={item} />}
    />
  </Rail>
);

const styles = StyleSheet.create({
  row: { gap: CustomSpacing(12), paddingHorizontal: PAGE_MARGIN },
  cards: { gap: CustomSpacing(16), paddingHorizontal: PAGE_MARGIN, paddingVertical: CustomSpacing(4) },
});
