import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorPlaceholder, LoadingOverlay } from '@/components';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { CollectionDetailsHeader } from './CollectionDetailsHeader';
import { CollectionIntro } from './CollectionIntro';
import { NesfeedCollectionProductSection } from './NesfeedCollectionProductSection';
import { useCollectionPage } from './useCollectionPage';

const SOLID_HEADER_OFFSET = 24;

export const CollectionDetailsScreen = observer(({ route }: ScreenProps<'CollectionDetailsScreen'>) => {
  const { newsfeedStore, profileStore } = useStores();
  const { collectionEditor } = newsfeedStore;
  const { open, post, failed, load } = useCollectionPage(route.params.id);
  const [isScrolled, setIsScrolled] = useState(false);
  const isBusy =
    profileStore.follows.loadingFollowUnfollowResponse ||
    open.addProductToCollectionLoading ||
    collectionEditor.updatingCollectionFeature ||
    collectionEditor.deleteNewsfeedLoading;

  function body() {
    if (!post && failed) return <ErrorPlaceholder style={styles.error} onPressButton={load} />;
    if (!post) return <LoadingOverlay show />;
    if (!post.collection) return <CollectionIntro {...{ open, post }} />;
    return (
      <NesfeedCollectionProductSection
        open={open}
        collection={post.collection}
        header={<CollectionIntro {...{ open, post }} />}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > SOLID_HEADER_OFFSET)}
      />
    );
  }

  return (
    <View style={styles.screen}>
      <View style={styles.screen}>{body()}</View>
      <CollectionDetailsHeader backgroundColor={isScrolled ? Colors.WHITE : 'transparent'} />
      <LoadingOverlay show={isBusy} full />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, zIndex: 0, backgroundColor: Colors.WHITE },
  error: { paddingBottom: CustomSpacing(64) },
});
