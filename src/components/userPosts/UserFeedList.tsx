import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import type { LoadMore } from '@/hooks/useEndReached';
import type { ProfileFeeds } from '@/stores/profile/community/ProfileFeeds';
import { Colors, CustomSpacing } from '@/theme';
import type { NewsfeedPost } from '@/types/newsfeed';
import { Divider } from '../Divider/Divider';
import { NewsfeedArticle } from '../newsfeed/posts/NewsfeedArticle';
import { NewsfeedCollection } from '../newsfeed/posts/NewsfeedCollection';
import { NewsfeedReview } from '../newsfeed/posts/NewsfeedReview';
import { NewsfeedVideo } from '../newsfeed/posts/NewsfeedVideo';
import { PagedList, type PagedListFrame } from '../PagedList/PagedList';
import { NothingShared } from './NothingShared';

interface UserFeedListProps extends PagedListFrame {
  pager: ProfileFeeds['own'];
  /** By default the feed's next page. */
  handleMore?: LoadMore;
}

const CARDS = {
  'add-review': NewsfeedReview,
  video: NewsfeedVideo,
  article: NewsfeedArticle,
  collection: NewsfeedCollection,
};

function UserPost({ post }: { post: NewsfeedPost }) {
  // The back end knows more kinds of post than the app.
  const Card = Object.hasOwn(CARDS, post.object_type) ? CARDS[post.object_type] : null;
  const author = post.object_type === 'add-review' ? post.review?.user : post.owner;

  return (
    <View style={[styles.row, author?.is_expert_reviewer && styles.byExpert]}>
      {Card && <Card data={post} />}
    </View>
  );
}

const PostDivider = () => <Divider size={4} />;

/** A profile page's one scroller: what stands above the posts goes in `header`. */
export const UserFeedList = observer(({ handleMore, ...frame }: UserFeedListProps) => {
  return (
    <PagedList
      {...frame}
      keyExtractor={({ _id }, index) => `${_id}-${index}`}
      getItemType={({ object_type }) => object_type}
      renderItem={(post) => <UserPost post={post} />}
      ItemSeparatorComponent={PostDivider}
      empty={<NothingShared icon={svgIcons.PROFILE_EMPTY_STATE_ICON} />}
      onEndReached={handleMore}
    />
  );
});

const styles = StyleSheet.create({
  row: { paddingVertical: CustomSpacing(8), backgroundColor: Colors.WHITE },
  byExpert: { backgroundColor: Colors.WHITE_SNOW },
});
