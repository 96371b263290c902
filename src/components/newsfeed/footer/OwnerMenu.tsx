import { useState } from 'react';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import type { NewsfeedPost } from '@/types/newsfeed';
import { showSuccessToast } from '@/utils/toast';
import { ConfirmDialog } from '../../AlertModal/ConfirmDialog';
import { ContentActionPopover } from '../../review/menus/ContentActionPopover';
import { kindOf } from './postRules';

interface OwnerMenuProps {
  post: NewsfeedPost;
  onEdit?: () => void;
  /** A collection's host confirms and deletes it. Any other post can only be asked to be deleted. */
  onDeleteCollection?: () => void;
  isCompact: boolean;
  iconSize: number;
  fill: string;
}

const QUESTION = 'Apakah kamu yakin ingin menghapus konten ini?';

export function OwnerMenu({ post, onEdit, onDeleteCollection, isCompact, ...look }: OwnerMenuProps) {
  const { postActions } = useStores().newsfeedStore;
  const [isConfirming, setConfirming] = useState(false);
  const { editLabel, deleteLabel, canEdit } = kindOf(post);
  const texts = isCompact
    ? { title: 'delete', message: ` ${QUESTION}`, actionLabel: 'DELETE', dismissLabel: 'CANCEL' }
    : { title: t('delete'), message: t(QUESTION), actionLabel: t('Delete'), dismissLabel: t('CANCEL') };

  async function requestDelete() {
    setConfirming(false);
    const { status } = await postActions.deleteNewsfeed(post._id);
    if (status === 'fulfilled') showSuccessToast('Request Delete berhasil dikirim');
  }

  return (
    <>
      <ContentActionPopover
        {...look}
        editLabel={editLabel}
        deletelabel={deleteLabel}
        showEdit={canEdit?.(post)}
        onEdit={onEdit}
        onDelete={post.object_type === 'collection' ? onDeleteCollection : () => setConfirming(true)}
      />
      {isConfirming && (
        <ConfirmDialog {...texts} onAction={requestDelete} onDismiss={() => setConfirming(false)} />
      )}
    </>
  );
}
