import type { NewsfeedPost } from '@/types/newsfeed';
import { useReviewShare } from '../../review/share/useReviewShare';
import { useEditReview } from '../../review/useEditReview';
import type { ShareTargetId } from '../../ShareNewsfeed/ShareNewsfeed';

/** A post's review as the review blocks expect it, and the footer's handlers. The caller places `stage`. */
export function useReviewPost(post: NewsfeedPost) {
  const editReview = useEditReview();
  const { shareReview, stage } = useReviewShare('Link berhasil di salin!', 'success');
  if (!post.review) return null;

  const review = { ...post.review, owner: post.review.user };
  const handlers = {
    handleEdit: () => editReview(review),
    handleShare: (target: ShareTargetId) => shareReview(review, target),
  };
  return { review, handlers, stage };
}
