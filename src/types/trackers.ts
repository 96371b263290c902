/** Numbers are whole numbers; an attribute without a value is not sent. */
export type InsiderAttributes = Record<string, string | number | boolean | string[] | undefined>;

/** Numbers are whole numbers, unless marked as decimal. */
export type InsiderParameters = Record<string, string | number | string[] | { decimal: number }>;

export interface InsiderProduct {
  id: string;
  name: string;
  taxonomy: string[];
  imageUrl: string;
  price: number;
  currency: string;
  quantity?: number;
  shippingCost?: number;
  attributes?: InsiderAttributes;
}

export interface InsiderUser {
  identifiers: { email?: string; phoneNumber?: string; userId?: string };
  name: string;
  surname: string;
  gender: 'Female' | 'Male';
  locale: string;
  optIns: Record<'email' | 'whatsapp' | 'push' | 'location', boolean>;
  attributes: InsiderAttributes;
}

export interface BranchContentItem {
  canonicalIdentifier: string;
  canonicalUrl: string;
  title: string;
  contentMetadata: {
    sku: string;
    quantity?: number;
    price: number;
    productName: string;
    productBrand: string;
    productCategory: string;
    currency?: string;
    customMetadata?: Record<string, string>;
  };
}

export interface BranchEvent {
  /** Branch knows its standard events by these names; "PAGEVIEW" is the app's own. */
  name:
    | 'COMPLETE_REGISTRATION'
    | 'LOGIN'
    | 'PAGEVIEW'
    | 'VIEW_ITEM'
    | 'ADD_TO_CART'
    | 'ADD_TO_WISHLIST'
    | 'INITIATE_PURCHASE'
    | 'PURCHASE';
  contentItems?: BranchContentItem[];
  currency?: string;
  transactionID?: string;
  revenue?: number;
  shipping?: number;
  coupon?: string;
  customData: Record<string, string>;
}

export interface ShortLinkRequest {
  canonicalIdentifier: string;
  content: { locallyIndex: boolean; contentDescription: string };
  linkProperties: { feature: string; channel: string };
  /** These come back as the `params` of the link when it is opened. */
  controlParams: { $fallback_url?: string; [field: string]: string | number | boolean | undefined };
}

/** The fields of an opened link. A link can be made anywhere, so each has to be checked before use. */
export type LinkParams = Record<string, unknown>;

export interface IncomingLink {
  error?: string | null;
  params?: LinkParams;
  uri?: string;
}

export type FacebookEventName =
  | 'fb_mobile_content_view'
  | 'fb_mobile_add_to_cart'
  | 'fb_mobile_add_to_wishlist'
  | 'fb_mobile_search'
  | 'fb_mobile_login'
  | 'fb_mobile_complete_registration'
  | 'fb_mobile_initiated_checkout';

export type FacebookParameters = Record<string, string | number | boolean>;

export type FacebookShareContent =
  { contentType: 'link'; contentUrl: string } | { contentType: 'photo'; photos: { imageUrl: string }[] };
