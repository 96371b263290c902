import { useNavigation } from '@react-navigation/native';
import type { ProductReview } from '@/types/review';
import { copyToClipboard } from '@/utils/clipboard';
import { imageSingleShare, openNativeShare, type ShareApp } from '@/utils/share';
import type { ToastOptions } from '@/utils/toast';
import { useOffscreenCapture } from '../../capture/useOffscreenCapture';
import type { ShareTargetId } from '../../ShareNewsfeed/ShareNewsfeed';
import { authorOf } from '../reviewRecord';
import { ReviewShare } from './ReviewShare';
import { posterContent, reviewShareLink, SHARE_TITLE } from './shareContent';

/** Shares a review as a link or as a poster. The caller places `stage`. */
export function useReviewShare(...copiedToast: [text?: string, type?: ToastOptions['type']]) {
  const navigation = useNavigation();
  const { capture, stage } = useOffscreenCapture();

  async function sharePoster(review: ProductReview, app: ShareApp, link = '') {
    const file = await capture(<ReviewShare data={review} shareType={app} />);
    const isByExpert = authorOf(review)?.is_expert_reviewer;
    if (file) await imageSingleShare(posterContent(app, { file, link, isByExpert }), app);
  }

  async function shareReview(review: ProductReview, target: ShareTargetId) {
    const link = await reviewShareLink(review.product).catch(() => null);
    if (link === null || (link === '' && target === 'copyLink')) return;
    if (target === 'copyLink') return copyToClipboard(link, ...copiedToast);
    // A link that comes late opens nothing over whatever page she has gone on to.
    if (!navigation.isFocused()) return;
    if (target === 'more') await openNativeShare(SHARE_TITLE, link);
    else await sharePoster(review, target, link);
  }

  return { shareReview, sharePoster, stage };
}
