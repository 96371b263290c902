import { useStores } from '@/stores/useStores';
import type { ReportReason } from '@/types/newsfeed';
import type { ProductReview } from '@/types/review';
import { useSheet } from '../../BaseModal/useSheet';
import { ReportNewsfeed } from '../../ReportNewsfeed/ReportNewsfeed';
import { ReviewThreeDots } from '../menus/ReviewThreeDots';

export function ReaderMenu({ review, postId }: { review: ProductReview; postId: string }) {
  const { postActions } = useStores().newsfeedStore;
  const reasons = useSheet();

  function report(type: ReportReason) {
    const { _id: object_id, object_type } = review;
    postActions.reportNewsfeed(postId, { newsfeed_id: postId, type, object_id, object_type });
    reasons.close();
  }

  return (
    <>
      <ReviewThreeDots onReport={reasons.present} />
      <ReportNewsfeed innerRef={reasons.ref} close={reasons.close} onSubmit={report} />
    </>
  );
}
