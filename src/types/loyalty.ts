/** The user's standing in the tier programme. A `stage` is a tier name such as "Pellar Star". */
export interface LoyaltyLevel {
  current?: { stage?: string; total_shopping?: number; total_verified_reviews?: number };
  next?: { stage?: string; shopping_needed?: number; verified_reviews_needed?: number };
  re_evaluate_at?: string;
}

export interface TierRule {
  /** "Shopping Amount" or "Verified Reviews". */
  name: string;
  /** The threshold: money or a count. */
  gt_point: number;
}

export interface Tier {
  name?: string;
  rules?: TierRule[];
}

export interface TierRules {
  current_level?: Tier;
  next_level?: Tier;
}

export interface TierBenefit {
  _id: string;
  name?: string;
}

/** A tier change the user has not yet acknowledged. */
export interface TierChangeNotice {
  reward_id: string;
  is_level_up?: boolean;
}

export interface PointTransaction {
  _id: string;
  /** Positive when credited, negative when taken. */
  points: number;
  header?: string;
  /** HTML. */
  content?: string;
  /** "order", "redeem", "expired", "remainder" and others. */
  transaction_type?: string;
  created_at?: string;
  expires_at?: string;
  is_expired?: boolean;
  is_used?: boolean;
  is_beauty_trovia?: boolean;
  /** `type` is "order" when `id` names one. */
  object?: { type?: string; id?: string; payment_status?: string; is_beauty_trovia?: boolean };
}

export interface BenefitVoucherBanner {
  _id: string;
  image?: string;
  name?: string;
  header_title?: string;
  /** HTML. */
  more_info_description?: string;
  /** The names of the tiers the voucher belongs to. */
  eligibility?: { list?: string[] };
}

export interface BenefitVoucher {
  _id: string;
  code?: string;
  name?: string;
  description?: string;
  from_date?: string;
  to_date?: string;
  rules?: { order?: { min_amount?: number } };
  /** `tnc` is HTML. */
  voucher_info?: { tnc?: string };
  total_quota?: number;
  available_quota?: number;
}

/** One clause of the programme's terms, in HTML. */
export interface TermsEntry {
  _id: string;
  description?: string;
}

export interface FaqEntry extends TermsEntry {
  title?: string;
}

export type RewardQuery = { reward_name: string } | { filter: { reward_name: string } };
