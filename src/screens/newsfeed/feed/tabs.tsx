import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Divider, NewsfeedCollection, NewsfeedReview, type PagedListFrame, Spacer } from '@/components';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { NewsfeedPost, VideoTabPage } from '@/types/newsfeed';
import { cardStyles, HALF_CARD_WIDTH } from '../cards/cardStyles';
import { NewsfeedArticleCard } from '../cards/NewsfeedArticleCard';
import { NewsfeedLongVideoCard } from '../cards/NewsfeedLongVideoCard';
import { NewsfeedShortVideoCard } from '../cards/NewsfeedShortVideoCard';
import { CreateCollection } from './CreateCollection';
import { PostCarousel } from './PostCarousel';
import { TabList } from './TabList';

// The back end's pages may overlap when a post is published between two of them.
const keyOf = ({ _id }: NewsfeedPost, index: number) => `${_id}-${index}`;

const Band = () => <Divider size={8} />;
const GroupGap = () => <Spacer height={CustomSpacing(28)} />;

export const NewsfeedReviewTab = observer(function NewsfeedReviewTab(props: PagedListFrame) {
  const { feed } = useStores().newsfeedStore;
  return (
    <TabList
      {...props}
      pager={feed.pagers.review}
      items={feed.newsfeedReviewListData}
      keyExtractor={keyOf}
      ItemSeparatorComponent={Band}
      renderItem={(item) => (
        <View style={[styles.post, item.is_expert_review && styles.expert]}>
          <NewsfeedReview data={item} />
        </View>
      )}
    />
  );
});

export const NewsfeedCollectionTab = observer(function NewsfeedCollectionTab(props: PagedListFrame) {
  const { feed } = useStores().newsfeedStore;
  return (
    <TabList
      {...props}
      pager={feed.pagers.collection}
      items={feed.newsfeedCollectionListData}
      keyExtractor={keyOf}
      header={<CreateCollection />}
      ItemSeparatorComponent={Band}
      renderItem={(item) => (
        <View style={styles.post}>
          <NewsfeedCollection data={item} />
        </View>
      )}
    />
  );
});

export const NewsfeedArticleTab = observer(function NewsfeedArticleTab(props: PagedListFrame) {
  const { feed } = useStores().newsfeedStore;
  return (
    <TabList
      {...props}
      numColumns={2}
      pager={feed.pagers.artikel}
      items={feed.newsfeedArticleListData}
      keyExtractor={keyOf}
      renderItem={(item, index) => (
        <View style={[styles.cell, index % 2 === 0 && Layout.flexTrailing]}>
          <NewsfeedArticleCard data={item} />
        </View>
      )}
    />
  );
});

const VideoGroup = ({ short, long }: VideoTabPage) => (
  <View style={styles.group}>
    {short.length > 0 && (
      <View style={cardStyles.grid}>
        {short.map((post) => (
          <NewsfeedShortVideoCard key={post._id} data={post} containerStyle={styles.short} />
        ))}
      </View>
    )}
    {long.length > 0 && (
      <PostCarousel
        key={long[0]?._id}
        posts={long}
        renderCard={(post) => <NewsfeedLongVideoCard data={post} />}
      />
    )}
  </View>
);

export const NewsfeedVideoTab = observer(function NewsfeedVideoTab(props: PagedListFrame) {
  const { videos } = useStores().newsfeedStore.feed;
  return (
    <TabList
      {...props}
      pager={videos.pager}
      items={videos.newsfeedVideoListData}
      ItemSeparatorComponent={GroupGap}
      renderItem={(group) => <VideoGroup {...group} />}
    />
  );
});

const styles = StyleSheet.create({
  post: { paddingTop: CustomSpacing(16) },
  expert: { backgroundColor: Colors.WHITE_SNOW },
  cell: {
    paddingTop: CustomSpacing(2),
    paddingBottom: CustomSpacing(10),
    paddingHorizontal: CustomSpacing(6),
  },
  group: { gap: CustomSpacing(12) },
  short: { width: HALF_CARD_WIDTH, height: CustomSpacing(308) },
});
