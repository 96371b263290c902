import type { ApiResponse } from './api';
import type { Author } from './communityUser';

/** Written in a comment's text as "@" and the user name. */
export type Mention = Pick<Author, 'id' | 'name' | 'image' | 'user_name'>;

/** A comment on a post, or a reply to one. Replies are one level deep. */
export interface Comment {
  _id: string;
  newsfeed_id?: string;
  user?: Author;
  content: string;
  mentions?: Mention[];
  total_likes?: number;
  has_liked?: boolean;
  created_at?: string;
  updated_at?: string;
  is_updated?: boolean;
  replies?: Comment[];
}

export interface CommentPage extends ApiResponse<Comment[]> {
  /** Of this page only, replies included. */
  total_comments?: number;
}

export interface NewComment {
  content: string;
  newsfeed_id: string;
  /** 0 for a top-level comment. */
  parent_id: string | 0;
  user_id?: string | number;
  mentions: Mention[];
}

export interface NewReply extends NewComment {
  type: 'sentence';
  /** The same list as `mentions`. */
  mention: Mention[];
}

export interface CommentEdit {
  content: string;
  type: 'sentence';
  mentions: Mention[];
}
