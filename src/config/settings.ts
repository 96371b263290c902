import { baseUrl, email, flag, link, list, optional, text } from './settingRules';

/** Every build variable. Each is spelled out because the bundler inlines only literal references. */
export const SETTINGS = {
  // Back ends
  MS_KIVO_PUBLIC_API_URL: baseUrl(process.env.EXPO_PUBLIC_MS_KIVO_PUBLIC_API_URL),
  MS_CATALOG_API_URL: baseUrl(process.env.EXPO_PUBLIC_MS_CATALOG_API_URL),
  MS_CART_API_URL: baseUrl(process.env.EXPO_PUBLIC_MS_CART_API_URL),
  MS_ORDER_API_URL: baseUrl(process.env.EXPO_PUBLIC_MS_ORDER_API_URL),
  MS_PAYMENT_API_URL: baseUrl(process.env.EXPO_PUBLIC_MS_PAYMENT_API_URL),
  MS_SHIPPING_API_URL: baseUrl(process.env.EXPO_PUBLIC_MS_SHIPPING_API_URL),
  MS_POS_API_URL: baseUrl(process.env.EXPO_PUBLIC_MS_POS_API_URL),
  MS_ACCOUNTS_API_URL: baseUrl(process.env.EXPO_PUBLIC_MS_ACCOUNTS_API_URL),
  MS_REVIEW_API_URL: baseUrl(process.env.EXPO_PUBLIC_MS_REVIEW_API_URL),
  MS_ANALYTICS_API_URL: baseUrl(process.env.EXPO_PUBLIC_MS_ANALYTICS_API_URL),
  MS_SSO_SERVER_API_URL: baseUrl(process.env.EXPO_PUBLIC_MS_SSO_SERVER_API_URL),
  MS_SOCKET_API_URL: baseUrl(process.env.EXPO_PUBLIC_MS_SOCKET_API_URL),

  // Web sites
  KIVO_WEB_URL: baseUrl(process.env.EXPO_PUBLIC_KIVO_WEB_URL),
  TAVRINE_WEB_URL: baseUrl(process.env.EXPO_PUBLIC_TAVRINE_WEB_URL),
  TAVRINE_WEB_VN_URL: baseUrl(process.env.EXPO_PUBLIC_TAVRINE_WEB_VN_URL),
  REVIEW_WEB_URL: baseUrl(process.env.EXPO_PUBLIC_REVIEW_WEB_URL),
  DW_WEB_URL: baseUrl(process.env.EXPO_PUBLIC_DW_WEB_URL),
  INSTAGRAM_WEB_URL: baseUrl(process.env.EXPO_PUBLIC_INSTAGRAM_WEB_URL),
  TWITTER_WEB_URL: baseUrl(process.env.EXPO_PUBLIC_TWITTER_WEB_URL),
  FACEBOOK_WEB_URL: baseUrl(process.env.EXPO_PUBLIC_FACEBOOK_WEB_URL),
  DOCUMENT_VIEWER_URL: baseUrl(process.env.EXPO_PUBLIC_DOCUMENT_VIEWER_URL),

  // Vietnam's policy documents
  PRIVACY_POLICY_VN_URL: baseUrl(process.env.EXPO_PUBLIC_PRIVACY_POLICY_VN_URL),
  TERMS_OF_SERVICE_VN_URL: baseUrl(process.env.EXPO_PUBLIC_TERMS_OF_SERVICE_VN_URL),

  // Single sign-on in web views
  SSO_COOKIE_DOMAINS: list(process.env.EXPO_PUBLIC_SSO_COOKIE_DOMAINS),
  SSO_STAGING_COOKIE_DOMAIN: text(process.env.EXPO_PUBLIC_SSO_STAGING_COOKIE_DOMAIN),

  // Pictures
  IMAGE_HOST_URL: baseUrl(process.env.EXPO_PUBLIC_IMAGE_HOST_URL),
  IMAGE_RESIZE_URL: baseUrl(process.env.EXPO_PUBLIC_IMAGE_RESIZE_URL),
  FILE_STORE_DOMAIN: text(process.env.EXPO_PUBLIC_FILE_STORE_DOMAIN),

  // The app's own store pages
  PLAY_STORE_URL: link(process.env.EXPO_PUBLIC_PLAY_STORE_URL),
  APP_STORE_URL: link(process.env.EXPO_PUBLIC_APP_STORE_URL),

  // Payment providers
  VOSPAY_FAQ_URL: link(process.env.EXPO_PUBLIC_VOSPAY_FAQ_URL),

  // The instant courier's app and its store pages
  GOSEND_APP_URL: text(process.env.EXPO_PUBLIC_GOSEND_APP_URL),
  GOSEND_PLAY_STORE_URL: link(process.env.EXPO_PUBLIC_GOSEND_PLAY_STORE_URL),
  GOSEND_APP_STORE_URL: link(process.env.EXPO_PUBLIC_GOSEND_APP_STORE_URL),

  // Customer service
  WHATSAPP_CHAT_URL: baseUrl(process.env.EXPO_PUBLIC_WHATSAPP_CHAT_URL),
  SUPPORT_WHATSAPP_NUMBER: text(process.env.EXPO_PUBLIC_SUPPORT_WHATSAPP_NUMBER),
  SUPPORT_LINE_ID: text(process.env.EXPO_PUBLIC_SUPPORT_LINE_ID),
  WHATSAPP_PLAY_STORE_URL: link(process.env.EXPO_PUBLIC_WHATSAPP_PLAY_STORE_URL),
  WHATSAPP_APP_STORE_URL: link(process.env.EXPO_PUBLIC_WHATSAPP_APP_STORE_URL),
  LINE_PLAY_STORE_URL: link(process.env.EXPO_PUBLIC_LINE_PLAY_STORE_URL),
  LINE_APP_STORE_URL: link(process.env.EXPO_PUBLIC_LINE_APP_STORE_URL),
  SUPPORT_PHONE_ID: text(process.env.EXPO_PUBLIC_SUPPORT_PHONE_ID),
  SUPPORT_EMAIL_ID: email(process.env.EXPO_PUBLIC_SUPPORT_EMAIL_ID),
  SUPPORT_EMAIL_VN: email(process.env.EXPO_PUBLIC_SUPPORT_EMAIL_VN),

  // Maps
  MAPS_WEB_URL: baseUrl(process.env.EXPO_PUBLIC_MAPS_WEB_URL),
  MAPS_API_URL: baseUrl(process.env.EXPO_PUBLIC_MAPS_API_URL),
  GOOGLE_MAP_KEY_ANDROID: optional(process.env.EXPO_PUBLIC_GOOGLE_MAP_KEY_ANDROID),
  GOOGLE_MAP_KEY_IOS: optional(process.env.EXPO_PUBLIC_GOOGLE_MAP_KEY_IOS),
  // The keys of the native map view; where one is set, the map web services use it too.
  GOOGLE_API_KEY_ANDROID: optional(process.env.EXPO_PUBLIC_GOOGLE_API_KEY_ANDROID),
  GOOGLE_API_KEY_IOS: optional(process.env.EXPO_PUBLIC_GOOGLE_API_KEY_IOS),
  ANDROID_CERTIFICATE: optional(process.env.EXPO_PUBLIC_ANDROID_CERTIFICATE),

  // Outside accounts; an SDK without one stays off
  FB_APP_ID: optional(process.env.EXPO_PUBLIC_FB_APP_ID),
  FB_CLIENT_TOKEN: optional(process.env.EXPO_PUBLIC_FB_CLIENT_TOKEN),
  BRANCH_LINK_DOMAIN: optional(process.env.EXPO_PUBLIC_BRANCH_LINK_DOMAIN),
  BRANCH_KEY: optional(process.env.EXPO_PUBLIC_BRANCH_KEY),
  ENABLE_FIREBASE: flag(process.env.EXPO_PUBLIC_ENABLE_FIREBASE, false),
  ENABLE_INSIDER: flag(process.env.EXPO_PUBLIC_ENABLE_INSIDER, false),

  // Switches
  ENVIRONMENT: optional(process.env.EXPO_PUBLIC_ENVIRONMENT, 'production'),
  ENABLE_CRASHLYTICS: flag(process.env.EXPO_PUBLIC_ENABLE_CRASHLYTICS, true),
  ENABLE_NETWORK_LOGGER: flag(process.env.EXPO_PUBLIC_ENABLE_NETWORK_LOGGER, false),
  ENABLE_HOMEPAGE_REVAMP_ID: flag(process.env.EXPO_PUBLIC_ENABLE_HOMEPAGE_REVAMP_ID, false),
  ENABLE_HOMEPAGE_REVAMP_VN: flag(process.env.EXPO_PUBLIC_ENABLE_HOMEPAGE_REVAMP_VN, false),
};
