import type { Product } from './product';
import type { ProductReferrer } from './routes/product';

export interface UtmValues {
  utm_source: string;
  utm_medium: string;
  utm_campaign: string;
}

/** The campaign that brought the user. */
export interface UtmData extends UtmValues {
  /** ISO 8601 */
  expired_at: string;
}

/** How the user came to a product: through one of the rails, or else from the route `source`. */
export interface ProductReferral extends ProductReferrer {
  source?: string;
}

export interface AnalyticsSessionEvent extends UtmValues {
  event_version: string;
  country?: string;
  name?: string;
  user_id?: string;
  gender?: string;
  user_name?: string;
  email?: string;
  event: { name: string; referrer: { object_type: string }; event_data: object };
}

/** By place in the app: "homepage" and "productDetail" are drawn. */
export type SmartRecoPlacements = Record<string, { title?: string; campaignID: string[] }>;

export interface SmartRecoEntry {
  recomendationId: string;
  data: Product[];
}
