import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet } from 'react-native';
import {
  BaseModal,
  type CollectionSheetProps,
  CreateTile,
  LoadFailure,
  LoadingOverlay,
  Text,
} from '@/components';
import { useEndReached } from '@/hooks/useEndReached';
import { useStores } from '@/stores/useStores';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { Collection } from '@/types/collection';
import { COLLECTION_TILE, CollectionCard } from '../overview/CollectionCard';

interface SelectCollectionProps extends CollectionSheetProps {
  onCreateNew: () => void;
  onCollectionPressed: (collection: Collection) => void;
}

/** Null is the create tile. */
type Cell = Collection | null;

const CREATE_DELAY_MS = 800;
const PICK_DELAY_MS = 200;

/** The user's collections as a grid. The opener loads the first page. */
export const SelectCollection = observer(
  ({ innerRef, close, onCreateNew, onCollectionPressed }: SelectCollectionProps) => {
    const { pager, userCollectionData, fetchUserCollection } = useStores().newsfeedStore.userCollections;
    const cells: Cell[] = userCollectionData ? [null, ...userCollectionData] : [];

    const end = useEndReached(pager.items.length, pager.loaded ? pager.loadMore : null);

    function handOver(next: () => void, delay: number) {
      close();
      setTimeout(next, delay);
    }

    const renderCell = ({ item }: { item: Cell }) =>
      item ? (
        <CollectionCard
          data={item}
          onPress={() => handOver(() => onCollectionPressed(item), PICK_DELAY_MS)}
        />
      ) : (
        <Pressable role="button" onPress={() => handOver(onCreateNew, CREATE_DELAY_MS)}>
          <CreateTile style={COLLECTION_TILE}>
            <Text type="textBaseSmallBold">Create New Collection</Text>
          </CreateTile>
        </Pressable>
      );

    return (
      <BaseModal
        innerRef={innerRef}
        snapList={['90%']}
        headerParams={{ title: 'Select collection', titleStyle: styles.title }}
        isLoading={pager.loading}
        onClose={close}
      >
        <BottomSheetFlatList
          numColumns={2}
          data={cells}
          keyExtractor={(cell: Cell) => cell?._id ?? 'create'}
          renderItem={renderCell}
          {...end}
          ListEmptyComponent={pager.error && <LoadFailure onRetry={fetchUserCollection} />}
          ListFooterComponent={<LoadingOverlay show={pager.loadingMore} size={20} fillAbsolute={false} />}
          columnWrapperStyle={styles.row}
          contentContainerStyle={styles.grid}
        />
      </BaseModal>
    );
  },
);

const styles = StyleSheet.create({
  title: { textTransform: 'uppercase', letterSpacing: 1.5 },
  grid: { gap: CustomSpacing(16), paddingHorizontal: PAGE_MARGIN, paddingBottom: CustomSpacing(40) },
  row: { justifyContent: 'space-between' },
});
