import { observer } from 'mobx-react-lite';
import { FlatList, View } from 'react-native';
import { Spacer } from '@/components';
import { useStores } from '@/stores/useStores';
import { CustomSpacing } from '@/theme';
import { ListFooter } from '../ListFooter';
import {
  NewsfeedArticlesList,
  NewsfeedCollectionList,
  NewsfeedReviewList,
  NewsfeedShortVideoList,
} from './rails';
import { NoPosts, type TabListProps } from './TabList';

const Rails = observer(function Rails() {
  const { all } = useStores().newsfeedStore.feed;
  const {
    newsfeedAllShortVideoList: videos,
    newsfeedAllArticleList: articles,
    newsfeedAllReviewList: reviews,
    newsfeedAllCollectionList: collections,
    secondStageLoading,
  } = all;
  const isEmpty = [videos, articles, reviews, collections].every((rail) => !rail?.length);
  if (isEmpty && !secondStageLoading) return <NoPosts />;

  return (
    <View>
      {videos?.length ? <NewsfeedShortVideoList videos={videos} /> : null}
      {articles?.length ? <NewsfeedArticlesList articles={articles} /> : null}
      {secondStageLoading || !reviews || !collections ? (
        <ListFooter isLoading={secondStageLoading} />
      ) : (
        <>
          {reviews.length > 0 && <NewsfeedReviewList reviews={reviews} />}
          <NewsfeedCollectionList collections={collections} />
        </>
      )}
      <Spacer height={CustomSpacing(26)} />
    </View>
  );
});

const ONE_ENTRY = ['semua-tab'];

/** A list of one entry, for its refresh and its report of the end. */
export const NewsfeedAllTab = (props: TabListProps) => (
  <FlatList {...props} data={ONE_ENTRY} renderItem={() => <Rails />} />
);
