import type { NewsfeedPost } from '@/types/newsfeed';
import { copyToClipboard } from '@/utils/clipboard';
import { openNativeShare, openNativeSingleShare } from '@/utils/share';
import type { ShareTargetId } from '../../ShareNewsfeed/ShareNewsfeed';
import { kindOf, postLink } from './postRules';

const SHEET_CLOSE_MS = 500;

/** Acts on a target of the share sheet. `openStory` takes the place of the system's sheet for Instagram. */
export function sharePostLink(
  post: NewsfeedPost,
  target: ShareTargetId,
  openStory?: () => void,
  { shareTitle = kindOf(post).shareTitle, copiedText = 'Product link copied to clipboard' } = {},
) {
  const link = postLink(post);
  if (target === 'instagram' && openStory) setTimeout(openStory, SHEET_CLOSE_MS);
  else if (target === 'instagram' || target === 'more') void openNativeShare(shareTitle, link);
  else if (target === 'copyLink') copyToClipboard(link, copiedText);
  else void openNativeSingleShare(shareTitle, link, target);
}
