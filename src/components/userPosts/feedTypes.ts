import type { PostCount, PostType } from '@/types/newsfeed';

export interface FeedType {
  id: number;
  title: string;
  /** The post types it selects. */
  key: PostType[];
  /** Names its count. */
  object_type: PostCount['object_type'];
}

export const ALL_POSTS: FeedType = {
  id: 1,
  title: 'Semua',
  key: ['article', 'add-review', 'video', 'collection'],
  object_type: 'all',
};

export const FEED_TYPES: readonly FeedType[] = [
  ALL_POSTS,
  { id: 2, title: 'Review', key: ['add-review'], object_type: 'add-review' },
  { id: 3, title: 'Collection', key: ['collection'], object_type: 'collection' },
  { id: 4, title: 'Artikel', key: ['article'], object_type: 'article' },
  { id: 5, title: 'Video', key: ['video'], object_type: 'video' },
];

type Counts = readonly PostCount[] | null;

const countOf = (counts: Counts, type: PostCount['object_type']) =>
  counts?.find(({ object_type }) => object_type === type)?.count ?? 0;

/** The back end's "all" includes two kinds of post that the app never shows. */
export const shownCountOf = (counts: Counts, type: PostCount['object_type']) =>
  countOf(counts, type) - (type === 'all' ? countOf(counts, 'photo-tagging') + countOf(counts, 'vote') : 0);
