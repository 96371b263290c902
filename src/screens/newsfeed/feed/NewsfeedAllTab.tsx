import { observer } from 'mobx-react-lite';
import { FlatList, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { GridSpinner, LoadFailure, Spacer } from '@/components';
import { type LoadMore, useEndReached } from '@/hooks/useEndReached';
import { useStores } from '@/stores/useStores';
import { CustomSpacing } from '@/theme';
import {
  NewsfeedArticlesList,
  NewsfeedCollectionList,
  NewsfeedReviewList,
  NewsfeedShortVideoList,
} from './rails';
import { NoPosts } from './TabList';

const Rails = observer(function Rails({ loadLower }: { loadLower: LoadMore }) {
  const { all } = useStores().newsfeedStore.feed;
  const {
    newsfeedAllShortVideoList: videos,
    newsfeedAllArticleList: articles,
    newsfeedAllReviewList: reviews,
    newsfeedAllCollectionList: collections,
    firstStageError,
    secondStageLoading,
    secondStageError,
  } = all;
  const isEmpty = [videos, articles, reviews, collections].every((rail) => !rail?.length);
  const hasFailed = firstStageError !== null && !videos && !articles;
  if (isEmpty && !hasFailed && !secondStageLoading && !secondStageError) return <NoPosts />;

  return (
    <View>
      {hasFailed && <LoadFailure onRetry={all.loadFirstStage} />}
      {videos?.length ? <NewsfeedShortVideoList videos={videos} /> : null}
      {articles?.length ? <NewsfeedArticlesList articles={articles} /> : null}
      {!reviews && (secondStageLoading || (secondStageError && !hasFailed)) && (
        <View style={styles.pending}>
          {secondStageLoading ? <GridSpinner /> : <LoadFailure onRetry={loadLower} />}
        </View>
      )}
      {reviews && collections && (
        <>
          {reviews.length > 0 && <NewsfeedReviewList reviews={reviews} />}
          <NewsfeedCollectionList collections={collections} />
        </>
      )}
      <Spacer height={CustomSpacing(26)} />
    </View>
  );
});

// As high as the failure, so that the page does not jump up when a drag down to it asks again.
const styles = StyleSheet.create({ pending: { minHeight: CustomSpacing(221) } });

const ONE_ENTRY = ['semua-tab'];

type Frame = Pick<
  ScrollViewProps,
  'refreshControl' | 'contentContainerStyle' | 'onScrollBeginDrag' | 'onScrollEndDrag' | 'onMomentumScrollEnd'
>;

/** A list of one entry, for its refresh and its report of the end, where the second half of the rails loads. */
export function NewsfeedAllTab({ loadRails, ...list }: Frame & { loadRails: LoadMore }) {
  const end = useEndReached(ONE_ENTRY.length, loadRails);
  return (
    <FlatList
      {...list}
      {...end}
      onScrollBeginDrag={(event) => {
        end.onScrollBeginDrag?.(event);
        list.onScrollBeginDrag?.(event);
      }}
      showsVerticalScrollIndicator={false}
      onEndReachedThreshold={0.7}
      data={ONE_ENTRY}
      renderItem={() => <Rails loadLower={loadRails} />}
    />
  );
}
