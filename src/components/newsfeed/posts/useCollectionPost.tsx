import { useNavigation } from '@react-navigation/native';
import { Fragment, useState } from 'react';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import type { NewsfeedPost } from '@/types/newsfeed';
import { showSuccessToast } from '@/utils/toast';
import { ConfirmDialog, type ConfirmDialogProps } from '../../AlertModal/ConfirmDialog';
import { useSheet } from '../../BaseModal/useSheet';
import { EditCollection } from '../../collection/EditCollection';
import { InstagramShare } from '../../collection/story/InstagramShare';

type Confirmation = Pick<ConfirmDialogProps, 'title' | 'message' | 'actionLabel' | 'dismissLabel'>;

const deleteCollection = (): Confirmation => ({
  title: t('DELETE_COLLECTION'),
  message: t('DELETE_COLLECTION_MSG'),
  actionLabel: t('Delete'),
  dismissLabel: t('CANCEL'),
});

/** Editing, deleting and the story image of a collection post. The caller places `overlays`. */
export function useCollectionPost(
  post: NewsfeedPost,
  confirmation = deleteCollection(),
  onDeleted?: () => void,
) {
  const navigation = useNavigation();
  const { newsfeedStore } = useStores();
  const editSheet = useSheet();
  const storySheet = useSheet();
  const [deletingId, setDeletingId] = useState<string>();
  const askToDelete = () => setDeletingId(post.collection?._id);

  async function remove(collectionId: string) {
    setDeletingId(undefined);
    editSheet.close();
    const { status } = await newsfeedStore.collectionEditor.deleteNewsfeedCollection(collectionId);
    if (status !== 'fulfilled') return;
    showSuccessToast('Collection berhasil dihapus');
    onDeleted?.();
  }

  function shareStory() {
    // Read at the press: a collection's page may have been in front since this was drawn.
    newsfeedStore.openCollection.setNewsfeedCollectionShare(post);
    storySheet.present();
  }

  return {
    open: () => navigation.navigate('CollectionDetailsScreen', { id: post._id }),
    handlers: { handleEdit: editSheet.present, handleDelete: askToDelete, handleInstagramPress: shareStory },
    // Keyed, so that a recycled row closes its sheets instead of turning them on another collection.
    overlays: (
      <Fragment key={post._id}>
        <EditCollection innerRef={editSheet.ref} close={editSheet.close} data={post} onDelete={askToDelete} />
        <InstagramShare
          innerRef={storySheet.ref}
          close={storySheet.close}
          products={post.collection?.products}
        />
        {deletingId ? (
          <ConfirmDialog
            {...confirmation}
            onAction={() => remove(deletingId)}
            onDismiss={() => setDeletingId(undefined)}
          />
        ) : null}
      </Fragment>
    ),
  };
}
