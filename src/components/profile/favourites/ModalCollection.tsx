import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useEndReached } from '@/hooks/useEndReached';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import type { Collection } from '@/types/collection';
import { toggled } from '@/utils/lists';
import { toTitleCase } from '@/utils/text';
import { showErrorToast } from '@/utils/toast';
import { OpenSheet } from '../../BaseModal/OpenSheet';
import { LoadingOverlay } from '../../LoadingOverlay/LoadingOverlay';
import { LoadFailure } from '../../placeholders/LoadFailure';
import { Text } from '../../Text/Text';
import { CollectionItem } from './CollectionItem';

export const MAX_FEATURED = 3;

/** Chooses the featured collections. It is open while mounted, so each opening starts from the saved ones. */
export const ModalCollection = observer(({ onClose }: { onClose: () => void }) => {
  const { collections } = useStores().profileStore;
  const pager = collections.own;
  const end = useEndReached(pager.items.length, pager.loaded ? pager.loadMore : null);
  const [ticks, setTicks] = useState<string[]>();
  const chosen = ticks ?? pager.items.filter(({ is_featured }) => is_featured).map(({ _id }) => _id);

  function toggle(id: string) {
    if (chosen.includes(id) || chosen.length < MAX_FEATURED) setTicks(toggled(chosen, id));
    else showErrorToast('COLLECTION_MODAL_MAX_MESSAGE');
  }

  async function save() {
    const { status } = await collections.updateFeaturedProductData({
      collections: chosen.map((_id) => ({ _id })),
    });
    if (status === 'fulfilled') onClose();
  }

  return (
    <OpenSheet
      snapList={['65%']}
      bottomSafeAreaHeight
      isLoading={collections.updateFeaturedProductLoading}
      headerParams={{ title: toTitleCase(t('MANAGE FEATURED COLLECTION')) }}
      // Saving a list that never arrived would take every collection off the profile.
      buttonParams={{
        labelButton: t('save'),
        disabled: !pager.loaded,
        buttonStyle: styles.inset,
        onPress: save,
      }}
      onClose={onClose}
    >
      <Text type="timeLabel" style={styles.inset}>
        {`${t('Pilih maksimal 3 collections')}  `}
        <Text type="textBaseSmallBold">{`(${chosen.length}/${MAX_FEATURED})`}</Text>
      </Text>
      <BottomSheetFlatList<Collection>
        data={pager.items}
        extraData={chosen}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => (
          <CollectionItem
            collectionData={item}
            isFeatured={chosen.includes(item._id)}
            onPress={() => toggle(item._id)}
          />
        )}
        ListEmptyComponent={pager.error && <LoadFailure onRetry={pager.refresh} />}
        ListFooterComponent={
          <LoadingOverlay show={pager.loading || pager.loadingMore} size={17} fillAbsolute={false} />
        }
        style={Layout.flex}
        contentContainerStyle={styles.list}
        onEndReachedThreshold={0.7}
        {...end}
      />
    </OpenSheet>
  );
});

const styles = StyleSheet.create({
  inset: { marginHorizontal: PAGE_MARGIN },
  list: { gap: CustomSpacing(8), padding: CustomSpacing(16) },
});
