import type { Address } from './address';
import type { BeautyTagGroup } from './beauty';
import type { LoyaltyLevel } from './loyalty';

export type SocialNetwork = 'instagram' | 'twitter' | 'facebook' | 'youtube' | 'blog';

/** `url` is a whole address for "youtube" and "blog", and only the account name for the others. */
export type SocialLinks = Partial<Record<SocialNetwork, { url?: string }>>;

/** Seen from the signed-in user: "follow" means not yet following, "friend" that both follow. */
export type FollowRelation = 'follow' | 'following' | 'friend';

/** A region of residence; it comes with one id or the other. */
export interface Residence {
  _id?: string;
  id?: string;
  name?: string;
}

export interface UserProfile {
  _id: string;
  /** Compared with the author of feed items, and taken by following and unfollowing. */
  id?: string | number;
  user_name?: string;
  name?: string;
  first_name?: string;
  last_name?: string;
  nick_name?: string;
  salute?: string;
  email?: string;
  is_verified_email?: boolean;
  /** Without the calling code. */
  phone_no?: string;
  phone_no_e164?: string;
  phone_code?: string;
  is_verified_phone?: boolean;
  image?: string;
  bio?: string;
  gender?: string;
  birthday_date?: string;
  /** "vi" for a Vietnamese account; anything else counts as Indonesia. */
  locale?: string;
  country?: Residence;
  province?: Residence;
  city?: Residence;
  social?: SocialLinks;
  is_mother?: string;
  children?: unknown[];
  children_public?: boolean;
  total_children?: number;
  is_expert_reviewer?: boolean;
  /** A known key such as "dermatologist", or a free label. */
  expert_role?: string;
  expert_profile_banner?: string;
  meet_your_expert_banner?: string;
  follower_count?: number;
  followee_count?: number;
  /** The name of the loyalty tier. */
  user_level?: string;
  level?: LoyaltyLevel;
  points?: { count?: number };
  milestone?: string[];
  beauty?: BeautyTagGroup[];
  interest?: BeautyTagGroup[];
  is_user_name_changed?: boolean;
  is_agree_to_legal_statements?: boolean;
  is_fb_registered_pending?: boolean;
  is_already_order?: boolean;
  has_relation?: FollowRelation;
  is_blocked?: boolean;
  /** Set by the app right after the signed-in user blocks this one. */
  is_user_blocked?: boolean;
}

/** The signed-in user as the accounts service knows them. */
export interface UserAccount extends UserProfile {
  address?: Address[];
  /** The `_id` of the default address. */
  address_id?: string;
  created_at?: string;
  referral_url?: string;
  total_points_by_referrals_vi?: number;
}

export interface NewsletterChoices {
  is_subscribings_set?: boolean;
  /** The keys of the newsletters taken. */
  subscribings?: string[];
}

type EditableField =
  | 'image'
  | 'email'
  | 'first_name'
  | 'last_name'
  | 'name'
  | 'nick_name'
  | 'salute'
  | 'user_name'
  | 'phone_no'
  | 'bio'
  | 'gender'
  | 'birthday_date'
  | 'country'
  | 'province'
  | 'city'
  | 'social'
  | 'is_mother'
  | 'children'
  | 'children_public'
  | 'total_children'
  | 'expert_profile_banner'
  | 'meet_your_expert_banner'
  | 'is_agree_to_legal_statements';

/** What a profile save or the completion of a registration sends. */
export interface ProfilePayload extends Pick<UserProfile, EditableField> {
  /** "YYYY-MM-DD". */
  date_of_birth?: string;
  city_id?: string;
  province_id?: string;
  password?: string;
  acquisition_source?: string;
  hash?: string;
  is_registered_offline?: boolean;
  guardian_email?: string;
}
