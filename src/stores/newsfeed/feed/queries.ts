import type { Filter } from '@/types/api';
import type { PostType } from '@/types/newsfeed';

export const NEWSFEED_LIST_FIELDS =
  'tags,id,actor_id,owner_id,object_id,object_type,slug,post_title,post_date,youtube_id,owner,_id,total_likes,total_comments';

export type NewsfeedTab = 'semua' | 'review' | 'video' | 'artikel' | 'collection';

export interface FeedQuery {
  filter: Filter;
  fields?: string;
  sort?: string;
}

export const SHORT = { tags: { $elemMatch: { name: 'shorts' } } };
export const LONG = { tags: { $not: SHORT.tags } };

export const ofType = (...types: PostType[]) => ({ object_type: { $in: types } });

const newest = (filter: Filter): FeedQuery => ({ filter, fields: NEWSFEED_LIST_FIELDS, sort: '-created_at' });

export const TAB_QUERIES: Record<NewsfeedTab, FeedQuery> = {
  semua: newest({ ...ofType(), type: 'recent', is_revamp: true, is_not_product_detail: true }),
  review: newest({}),
  video: newest({ ...ofType('video'), type: 'recent', is_not_product_detail: true, is_revamp: true }),
  artikel: newest({ ...ofType('article'), is_new_response: true, type: 'recent', is_revamp: true }),
  collection: newest({
    ...ofType('collection'),
    type: 'recent',
    isGroupedReshare: true,
    is_not_product_detail: true,
    is_new_response: true,
    is_revamp: true,
  }),
};

export const narrowed = (query: FeedQuery, ...conditions: Filter[]): FeedQuery => ({
  ...query,
  filter: Object.assign({}, query.filter, ...conditions),
});
