import { envConfig } from './envConfig';

export const { KIVO_WEB_URL } = envConfig;

// Public API
export const API_KIVO_PUBLIC = envConfig.MS_KIVO_PUBLIC_API_URL;
export const GET_BEAUTY_PROFILE = API_KIVO_PUBLIC;
export const POST_EDITBEAUTY_PROFILE = API_KIVO_PUBLIC;
export const API_REVIEW_KIVO = `${API_KIVO_PUBLIC}/reviews`;
export const API_BANNER_KIVO = `${API_KIVO_PUBLIC}/banners`;
export const API_PRODUCT_KIVO = `${API_KIVO_PUBLIC}/products`;
export const API_CATEGORIES_KIVO = `${API_KIVO_PUBLIC}/product/categories`;
export const API_BRANDS_KIVO = `${API_KIVO_PUBLIC}/brands`;
export const API_TAGS_KIVO = `${API_KIVO_PUBLIC}/tags`;
export const PORT_KIVO_ME = `${API_KIVO_PUBLIC}/users/me`;
export const API_NOTIFICATIONS_KIVO = `${API_KIVO_PUBLIC}/users/me/notifications`;
export const API_NOTIFICATION_COUNT_KIVO = `${API_KIVO_PUBLIC}/users/me/notifications/unread/count`;
export const API_READ_ALL_NOTIFICATION = `${API_KIVO_PUBLIC}/users/me/notifications/seen`;
export const API_PREFERENCE_TOGGLE_KIVO = `${API_KIVO_PUBLIC}/users/me/notification-preferences`;
export const All_ADDRESS = `${API_KIVO_PUBLIC}/users/me/addresses`;
export const All_ADDRESS_PUBLIC = `${API_KIVO_PUBLIC}/addresses`;
export const ADDRESS_PUBLIC = `${API_KIVO_PUBLIC}/address`;
export const API_PROFILE_KIVO = `${API_KIVO_PUBLIC}/profile`;
export const API_REMOVE_PROFILE_PICTURE = `${API_KIVO_PUBLIC}/user/profile-picture`;
export const GET_EMAIL_NEWSLETTER = `${API_KIVO_PUBLIC}/user/me`;
export const API_UPDATE_NEWS_LETTER = `${API_KIVO_PUBLIC}/user/me/preferences`;
export const API_PROVINCE = `${API_KIVO_PUBLIC}/provinces`;
export const API_CITIES = `${API_KIVO_PUBLIC}/cities`;
export const GET_DISTRICT = `${API_KIVO_PUBLIC}/districts`;
export const API_COUNTRIES = `${API_KIVO_PUBLIC}/countries`;
export const API_USERS = `${API_KIVO_PUBLIC}/users`;
export const API_USER_KIVO = `${API_KIVO_PUBLIC}/user`;
export const API_NEWSFEEDS_KIVO = `${API_KIVO_PUBLIC}/newsfeeds`;
export const API_NEWSFEED_KIVO = `${API_KIVO_PUBLIC}/newsfeed`;
export const API_COMMENTS_KIVO = `${API_KIVO_PUBLIC}/comments`;
export const API_COMMENT_KIVO = `${API_KIVO_PUBLIC}/comment`;
export const API_PROFILE_COLLECTIONS_KIVO = `${API_KIVO_PUBLIC}/collections`;
export const API_PROFILE_COLLECTION_KIVO = `${API_KIVO_PUBLIC}/collection`;
export const API_SEARCH_KIVO = `${API_KIVO_PUBLIC}/search`;
export const API_CHANGE_PASSWORD = `${API_KIVO_PUBLIC}/auth/change-password`;
export const API_OTP_CODE = `${API_KIVO_PUBLIC}/auth/otp/code`;
export const API_OTP_VERIFY = `${API_KIVO_PUBLIC}/auth/otp/verify`;
export const API_OTP_GUARDIAN_VERIFY = `${API_KIVO_PUBLIC}/auth/otp-guardian/verify`;
export const API_USERNAME_SUGGESTIONS = `${API_KIVO_PUBLIC}/auth/username/suggestions`;
export const API_EMAIL_CHECK = `${API_KIVO_PUBLIC}/auth/email/check`;
export const API_REGISTER = `${API_KIVO_PUBLIC}/auth/register/mobile`;
export const API_REGISTER_UPDATE = `${API_KIVO_PUBLIC}/auth/register/update`;
export const API_USERNAME_UPDATE = `${API_KIVO_PUBLIC}/auth/username`;
export const API_KIVO_USER_INVITATION = `${API_KIVO_PUBLIC}/user-invitations`;
export const API_PARTNERSHIP_PROGRAMS = `${API_KIVO_PUBLIC}/partnership-programs`;
export const API_PARTNERSHIP_VOUCHERS = `${API_KIVO_PUBLIC}/partner-vouchers`;
export const API_USER_ME_TRANSACTIONS = `${API_KIVO_PUBLIC}/user/me/transactions`;
export const API_GET_S3_URL = `${API_KIVO_PUBLIC}/pre-signed-url`;

// Review back end
export const API_REVIEW_KIVO_SEC = `${envConfig.MS_REVIEW_API_URL}/reviews`;

// Accounts back end
export const API_USER_ACCOUNTS = `${envConfig.MS_ACCOUNTS_API_URL}/user/me`;

// Catalog back end
export const PORT_CATALOG = envConfig.MS_CATALOG_API_URL;
export const API_SEARCH_PRODUCT = `${PORT_CATALOG}/search`;
export const API_PRODUCT_CATALOG = `${PORT_CATALOG}/products`;
export const API_BANNER_CATALOG = `${PORT_CATALOG}/banners`;
export const API_CATALOG_TAGS = `${PORT_CATALOG}/tags`;
export const API_CATALOG_SETTINGS = `${PORT_CATALOG}/settings`;
export const PORT_CATALOG_V3 = `${PORT_CATALOG}/v3`;
export const API_PRODUCT_CATALOG_V3 = `${PORT_CATALOG}/v3/products`;
export const API_PEOPLE_ALSO_BUY = `${PORT_CATALOG}/v3/people-also-buy`;
export const API_PRODUCT_VIEWS_CATALOG = `${PORT_CATALOG}/v3/product-views`;
export const API_CATEGORIES_CATALOG = `${PORT_CATALOG}/v3/categories`;
export const API_SEARCH_PRODUCT_V3 = `${PORT_CATALOG}/v3/search`;
export const API_BRANDS_CATALOG = `${PORT_CATALOG}/v3/brands`;
export const API_CATALOG_RULES_CATALOG = `${PORT_CATALOG}/v3/catalog-rules`;
export const API_CATALOG_PRODUCT_PRICE_RULES = `${PORT_CATALOG}/v3/product-price-rules`;
export const API_PRODUCT_AVAILABILITY_ALERT = `${PORT_CATALOG}/v3/product-availability-alert`;
export const API_USERS_CATALOG_WISHLIST = `${PORT_CATALOG}/v3/users/me/wishlists`;
export const API_CAMPAIGNS = `${PORT_CATALOG}/v3/campaigns`;
export const API_PROMOTIONS = `${PORT_CATALOG}/v3/promotions`;
export const API_SEARCH_ENTITY = `${PORT_CATALOG}/v3/search-entity`;
export const API_SEARCH_ENTITY_COUNT = `${PORT_CATALOG}/v3/count-entity`;
export const API_ME_USERS_AURELOTS = `${PORT_CATALOG}/v3/users/me/aurelots`;
export const API_CATALOG_AURELOTS = `${PORT_CATALOG}/v3/aurelots`;
export const API_GET_MESSAGE_TEMPLATES = `${envConfig.MS_CATALOG_API_LIST[0]}/v3/egift-templates`;

// Cart back end
export const PORT_CART = envConfig.MS_CART_API_URL;
export const PORT_ME_USER_CART = `${PORT_CART}/user/me`;
export const API_USER_ME_CART = `${PORT_CART}/user/me/carts`;
export const API_CARTS = `${PORT_CART}/carts`;
export const API_SPECIAL_PROMOTIONS = `${PORT_CART}/special-price-products`;
export const API_GIFT_WITH_PURCHASE = `${PORT_CART}/free-gwp-products`;
export const API_VOUCHERS_CART = `${PORT_CART}/vouchers`;
export const API_CATEGORY_CART = `${PORT_CART}/category`;
export const API_BRAND_CART = `${PORT_CART}/brand`;
export const API_POINT_CART = `${PORT_CART}/points`;
export const API_EXTRA_BAGS_CART = `${PORT_CART}/extrabags`;

// Order back end
export const API_MYORDER = envConfig.MS_ORDER_API_URL;
export const PORT_ORDER_ME = `${API_MYORDER}/users/me`;
export const API_RECENTLY_BOUGHT = `${API_MYORDER}/users/me/recently-bought`;
export const API_PLACE_ORDER = `${API_MYORDER}/users/me/orders`;
export const API_ME_ORDERS = `${API_MYORDER}/users/me/orders`;
export const API_ORDER_DETAIL = `${API_MYORDER}/order`;

// Payment back end
export const API_PAYMENTS = envConfig.MS_PAYMENT_API_URL;
export const API_PAYMENT_PROMOTIONS = `${API_PAYMENTS}/payment-promotions`;
export const API_PAYMENT_METHOD = `${API_PAYMENTS}/payment-methods`;
export const API_MIDTRANS_TOKENS = `${API_PAYMENTS}/midtrans-tokens`;
export const API_MIDTRANS_TOKEN = `${API_PAYMENTS}/midtrans-token`;
export const API_PAYMENT_CALLBACK = `${API_PAYMENTS}/payments/callback`;

// Other back ends
export const API_STORES_LOCATION_POS = `${envConfig.MS_POS_API_URL}/stores`;
export const API_USER_ME_SHIPPINGS = `${envConfig.MS_SHIPPING_API_URL}/user/me`;
export const API_SHIPPINGS = `${envConfig.MS_SHIPPING_API_URL}/user/me/shippings`;
export const PORT_SSO = envConfig.MS_SSO_SERVER_API_URL;
export const API_ANALYTIC_ME = `${envConfig.MS_ANALYTICS_API_URL}/sessions/me`;
export const API_GOOGLE = envConfig.MAPS_API_URL;
