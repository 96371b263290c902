import { comparer } from 'mobx';
import { publicApiService } from '@/services/publicApi';
import { isGone, orGone } from '@/stores/core/orFindOut';
import { submit } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { Collection, CollectionEdit } from '@/types/collection';
import { showFailure, showSuccessToast } from '@/utils/toast';
import type { Feed } from '../feed/Feed';
import type { CollectionCopies } from './CollectionCopies';
import { changeCollection } from './changeCollection';

const fieldsOf = ({ title, description, is_private, cover }: CollectionEdit): Partial<Collection> => ({
  ...(title ? { title } : {}),
  ...(description ? { description } : {}),
  ...(cover ? { cover } : {}),
  ...(is_private === undefined ? {} : { visibility_to: is_private ? 'private' : 'kivo' }),
});

/** An edit that was made would change nothing any more. A missing cover may be kept in another form. */
function isMade(edit: CollectionEdit, saved: Collection) {
  const { cover, ...texts } = fieldsOf(edit);
  const hasCover = !cover || (cover.url ?? '') === (saved.cover?.url ?? '');
  return hasCover && comparer.structural({ ...saved, ...texts }, saved);
}

const save = (id: string, edit: CollectionEdit) =>
  changeCollection(
    id,
    () => publicApiService.editCollectionNewsfeed(id, edit),
    (saved) => isMade(edit, saved),
  );

/** Changes to a collection. Each reaches the copies that lists hold, so that none needs a reload. */
export class CollectionEditor {
  editNewsfeedLoading = false;
  deleteNewsfeedLoading = false;
  updatingCollectionFeature = false;
  /** Flips after each attempt to delete. */
  collectionUpdated = false;

  constructor(
    private readonly copies: CollectionCopies,
    private readonly feed: Feed,
  ) {
    makeTopic(this);
  }

  editNewsfeedCollection(id: string, edit: CollectionEdit) {
    return submit(this, 'editNewsfeed', save(id, edit), {
      onSuccess: () => {
        showSuccessToast('Success update collection', { autoHide: true });
        this.keep(id, edit);
      },
      onFailure: showFailure,
    });
  }

  updateCollectionDetails(id: string, edit: { is_private: boolean }) {
    return submit(this, { key: 'visibility' }, save(id, edit), {
      onSuccess: () => this.keep(id, edit),
      onFailure: showFailure,
    });
  }

  updateCollectionFeature(id: string, body: { is_featured: boolean }) {
    return submit(
      this,
      { loading: 'updatingCollectionFeature' },
      changeCollection(
        id,
        () => publicApiService.updateCollectionFeature(id, body),
        ({ is_featured }) => is_featured === body.is_featured,
      ),
      {
        onSuccess: (saved) => this.copies.update(id, () => ({ is_featured: (saved ?? body).is_featured })),
        onFailure: showFailure,
      },
    );
  }

  deleteNewsfeedCollection(id: string) {
    const remove = orGone(
      () => publicApiService.deleteNewsfeedCollection(id),
      () => isGone(() => publicApiService.getCollectionProduct(id, { skip: 0, limit: 1 })),
    );
    return submit(this, 'deleteNewsfeed', remove, {
      onSuccess: () => this.copies.remove(id),
      onFailure: showFailure,
      onEnd: () => {
        this.collectionUpdated = !this.collectionUpdated;
      },
    });
  }

  /** The feed lists only public ones, so it is read again once that has changed. */
  private keep(id: string, edit: CollectionEdit) {
    const fields = fieldsOf(edit);
    let isListedOtherwise = false;
    this.copies.update(id, ({ visibility_to }) => {
      isListedOtherwise ||= (fields.visibility_to ?? visibility_to) !== visibility_to;
      return fields;
    });
    if (isListedOtherwise) this.feed.reread('collection');
  }
}
