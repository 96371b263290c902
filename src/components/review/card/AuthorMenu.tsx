import { useState } from 'react';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors } from '@/theme';
import type { ProductReview } from '@/types/review';
import { showSuccessToast } from '@/utils/toast';
import { ConfirmDialog } from '../../AlertModal/ConfirmDialog';
import { ContentActionPopover } from '../menus/ContentActionPopover';
import { useEditReview } from '../useEditReview';

export function AuthorMenu({ review, postId }: { review: ProductReview; postId: string }) {
  const { postActions } = useStores().newsfeedStore;
  const editReview = useEditReview();
  const [isConfirming, setIsConfirming] = useState(false);

  async function requestDeletion() {
    setIsConfirming(false);
    const { status } = await postActions.deleteNewsfeed(postId);
    if (status !== 'fulfilled') return;
    showSuccessToast(
      review.object_type === 'collection' ? 'Collection berhasil dihapus' : 'Request Delete berhasil dikirim',
    );
  }

  return (
    <>
      <ContentActionPopover
        iconSize={16}
        fill={Colors.CHARCOAL_400}
        showEdit={Boolean(review.is_editable && review.product?.is_active_in_review)}
        editLabel={t('EDIT_REVIEW_TITLE')}
        deletelabel={t('Request to Delete')}
        onEdit={() => editReview(review)}
        onDelete={() => setIsConfirming(true)}
      />
      {isConfirming && (
        <ConfirmDialog
          title={t('DELETE_CONTENT_TITLE')}
          message={t('DELETE_CONTENT_DESCRIPTION')}
          actionLabel={t('Yes')}
          dismissLabel={t('No')}
          onAction={requestDeletion}
          onDismiss={() => setIsConfirming(false)}
        />
      )}
    </>
  );
}
