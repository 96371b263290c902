export interface ReferralInvite {
  _id: string;
  invited_by?: string;
  invitation_mode?: 'email' | 'phone';
  is_registered?: boolean;
  is_completed_profile?: boolean;
  is_verified_phone?: boolean;
  is_beauty_profile_completed?: boolean;
  user_name?: string;
  image?: string;
  email?: string;
  name?: string;
  phone?: string;
  /** Starts the wait before a re-invitation. */
  created_at?: string;
  is_allow_reinvite?: boolean;
  reinvited_count?: number;
}

/** A member whose phone number is among the user's contacts. */
export interface ContactMember {
  _id: string;
  /** The id that following and unfollowing take. */
  id: string | number;
  name?: string;
  user_name?: string;
  image?: string;
}

export interface PhoneBookEntry {
  phone: string;
  name: string;
}
