import { envConfig } from '@/config/envConfig';
import type { NewsfeedPost, PostType } from '@/types/newsfeed';
import { path } from '@/utils/address';

interface PostKind {
  editLabel: string;
  deleteLabel: string;
  shareTitle: string;
  /** Shares through the app's own sheet, not the system's. */
  hasShareSheet?: boolean;
  canEdit?: (post: NewsfeedPost) => boolean;
}

const CONTENT: PostKind = {
  editLabel: 'Edit Content',
  deleteLabel: 'Request Delete',
  shareTitle: 'Share Review',
};

const KINDS: Record<PostType, PostKind> = {
  'add-review': {
    ...CONTENT,
    editLabel: 'Edit Review',
    deleteLabel: 'Request to Delete',
    hasShareSheet: true,
    canEdit: ({ review }) => Boolean(review?.is_editable),
  },
  collection: {
    editLabel: 'Edit Collection',
    deleteLabel: 'Delete Collection',
    shareTitle: 'Share Collection',
    hasShareSheet: true,
    canEdit: () => true,
  },
  article: { ...CONTENT, shareTitle: 'Share Artikel' },
  video: { ...CONTENT, shareTitle: 'Share Video' },
};

export const kindOf = ({ object_type }: NewsfeedPost) => KINDS[object_type] ?? CONTENT;

export const shortVideoLink = (id: string) => path`${envConfig.KIVO_WEB_URL}/s/${id}`;

/** The post's page on the community site; empty for a kind that has none. */
export function postLink({ _id, object_type, article, video }: NewsfeedPost) {
  const site = envConfig.KIVO_WEB_URL;
  switch (object_type) {
    case 'video':
      return video?.tags?.some(({ name }) => name === 'shorts')
        ? shortVideoLink(_id)
        : path`${site}/dwtv/${_id}/${video?.slug ?? ''}`;
    case 'article':
      return path`${site}/post/apps/${_id}/${article?.slug ?? ''}`;
    case 'collection':
      return path`${site}/collection/${_id}`;
    default:
      return '';
  }
}

export const likesText = (count: number) =>
  `${count > 999 ? '+999' : count} ${count === 1 ? 'Like' : 'Likes'}`;

export const commentsText = (count: number) => `${count} ${count === 1 ? 'comment' : 'comments'}`;
