// Events of the own analytics back end; "add_to_cart" and "complete_registration" also go to app analytics.
export const VIEW_PRODUCT = 'viewProduct';
export const ADD_TO_CART = 'add_to_cart';
export const COMPLETE_REGISTRATION = 'complete_registration';
export const SEARCH = 'search';
export const PURCHASE = 'purchase';

// Events of app analytics
export const VIEW_PRODUCT_GA = 'view_item';
export const ADD_TO_WISHLIST = 'add_to_wishlist';
export const BANNER_CLICK = 'banner_click';
export const SEARCH_GA = 'search';
export const PURCHASE_GA = 'purchase';
export const LOGIN_GA = 'login';

// Referrers
export const CHECKOUT = 'checkout';
export const REGISTRATION_PAGE = 'Registration Page';
export const PRODUCT_RECOMENDED = 'Product Recommended Page';
export const PEOPLE_ALSO_BUY = 'Frequently Bought Together / People Also Buy';
export const PRODUCT_TRENDING = 'Trending Now';
export const PRODUCT_POPULAR = 'Popular Products';
export const PRODUCT_INITIAL_SEARCH = 'Search Initial Page';

export const EVENT_VERSION = '1.0.0';
export const DEFAULT_COUNTRY = 'Indonesia';
export const KIVO_REGISTER = 'kivo_register';
