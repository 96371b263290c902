import { publicApiService } from '@/services/publicApi';
import { submit } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { Collection, CollectionEdit } from '@/types/collection';
import { showFailure, showSuccessToast } from '@/utils/toast';
import type { CollectionCopies } from './CollectionCopies';

const fieldsOf = ({ title, description, is_private, cover }: CollectionEdit): Partial<Collection> => ({
  ...(title ? { title } : {}),
  ...(description ? { description } : {}),
  ...(cover ? { cover } : {}),
  ...(is_private === undefined ? {} : { visibility_to: is_private ? 'private' : 'kivo' }),
});

/** Changes to a collection. Each reaches the copies that lists hold, so that none needs a reload. */
export class CollectionEditor {
  editNewsfeedLoading = false;
  deleteNewsfeedLoading = false;
  updatingCollectionFeature = false;
  /** Flips after each attempt to delete. */
  collectionUpdated = false;

  constructor(private readonly copies: CollectionCopies) {
    makeTopic(this);
  }

  editNewsfeedCollection(id: string, edit: CollectionEdit) {
    return submit(this, 'editNewsfeed', () => publicApiService.editCollectionNewsfeed(id, edit), {
      onSuccess: () => {
        showSuccessToast('Success update collection', { autoHide: true });
        this.copies.update(id, () => fieldsOf(edit));
      },
      onFailure: showFailure,
    });
  }

  updateCollectionDetails(id: string, edit: { is_private: boolean }) {
    return submit(this, { key: 'visibility' }, () => publicApiService.editCollectionNewsfeed(id, edit), {
      onSuccess: () => this.copies.update(id, () => fieldsOf(edit)),
      onFailure: showFailure,
    });
  }

  updateCollectionFeature(id: string, body: { is_featured: boolean }) {
    return submit(
      this,
      { loading: 'updatingCollectionFeature' },
      () => publicApiService.updateCollectionFeature(id, body),
      {
        onSuccess: (saved) => this.copies.update(id, () => ({ is_featured: (saved ?? body).is_featured })),
        onFailure: showFailure,
      },
    );
  }

  deleteNewsfeedCollection(id: string) {
    return submit(this, 'deleteNewsfeed', () => publicApiService.deleteNewsfeedCollection(id), {
      onSuccess: () => this.copies.remove(id),
      onFailure: showFailure,
      onEnd: () => {
        this.collectionUpdated = !this.collectionUpdated;
      },
    });
  }
}
