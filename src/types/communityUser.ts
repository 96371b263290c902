import type { BeautyTag } from './beauty';
import type { FollowRelation } from './profile';

/** A member as the author of a review, post, comment or like. */
export interface Author {
  id: string;
  name?: string;
  user_name?: string;
  image?: string | { filepath?: string };
  /** The name of the loyalty tier. */
  user_level?: string;
  is_expert_reviewer?: boolean;
  /** A known key such as "dermatologist", or a free label. */
  expert_role?: string;
  skin_types?: BeautyTag[];
  /** In the likers list. */
  has_relation?: FollowRelation;
}

/** A member as follow lists, searches and suggestions give them. */
export interface ListedUser extends Author {
  _id: string;
  first_name?: string;
  last_name?: string;
  /** The signed-in user has blocked this one. */
  is_blocked?: boolean;
  is_user_blocked?: boolean;
}

export interface FollowSuggestion extends Pick<ListedUser, '_id' | 'image' | 'user_name' | 'name'> {
  total_add_reviews?: number;
  has_relation?: FollowRelation;
}

export interface ExpertUser extends ListedUser {
  /** A portrait, 9 by 16. */
  meet_your_expert_banner?: string;
  is_featured_expert_user?: boolean;
}

export interface ExpertRole {
  name: string;
  /** The value of `expert_role`, and the translation key of the role's text. */
  slug: string;
  image: string;
}
