import type { ShareTargetId } from '@/components';
import { sharePostLink } from '@/components/newsfeed/footer/sharePostLink';
import type { NewsfeedPost } from '@/types/newsfeed';

const WORDING = { shareTitle: 'Collection', copiedText: 'Collection link copied to clipboard' };

export const shareCollection = (post: NewsfeedPost, target: ShareTargetId, openStory: () => void) =>
  sharePostLink(post, target, openStory, WORDING);
