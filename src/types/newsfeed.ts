import type { Collection, Visibility } from './collection';
import type { Author } from './communityUser';
import type { ProductReview } from './review';

export type PostType = 'add-review' | 'article' | 'video' | 'collection';

/** The tag named "shorts" marks a short video. */
export interface PostTag {
  _id?: string;
  name: string;
}

export interface Article {
  slug?: string;
  post_title?: string;
  post_excerpt?: string;
  /** The cover picture. */
  image_s3?: string;
  main_category?: string;
}

export interface Video {
  youtube_id?: string;
  slug?: string;
  post_title?: string;
  /** HTML. */
  post_content?: string;
  main_category?: string;
  tags?: PostTag[];
}

export interface PostLike {
  _id: string;
  emoticon?: string;
  user?: Author;
  newsfeed_id: string;
}

export interface NewsfeedLike extends PostLike {
  /** In the answer to a toggle: the state after it. */
  has_liked?: boolean;
}

export interface NewsfeedPost {
  _id: string;
  /** Says which of `review`, `article`, `video` and `collection` is present. */
  object_type: PostType;
  /** The id of that wrapped record. */
  object_id?: string;
  owner_id?: string;
  owner?: Author;
  created_at?: string;
  total_likes?: number;
  /** Replies included. */
  total_comments?: number;
  total_reshares?: number;
  has_liked?: boolean;
  likes?: PostLike[];
  is_trending?: boolean;
  is_expert_review?: boolean;
  /** The followed users who reshared the post. */
  reshare_followee_actors?: Pick<Author, 'name' | 'image'>[];
  tags?: PostTag[];
  category?: { name?: string };
  subcategory?: { name?: string };
  visibility_to?: Visibility;

  review?: ProductReview;
  article?: Article;
  video?: Video;
  collection?: Collection;
}

/** The short and the long videos of one page of the video tab. */
export interface VideoTabPage {
  short: NewsfeedPost[];
  long: NewsfeedPost[];
}

export type ReportReason = 'spam' | 'offensive' | 'inappropriate';

export interface NewsfeedReport {
  newsfeed_id: string;
  type: ReportReason;
  object_type?: PostType;
  /** Sent only by a review card. */
  object_id?: string;
}

export interface PostCount {
  object_type: PostType | 'all' | 'photo-tagging' | 'vote';
  count: number;
}
