/** The app's settings for a sandbox that listens at `origin`. */
export const sandboxSettings = (origin: string): Record<string, string> => ({
  MS_KIVO_PUBLIC_API_URL: `${origin}/api/public`,
  MS_CATALOG_API_URL: `${origin}/api/catalog`,
  MS_CART_API_URL: `${origin}/api/cart`,
  MS_ORDER_API_URL: `${origin}/api/order`,
  MS_PAYMENT_API_URL: `${origin}/api/payment`,
  MS_SHIPPING_API_URL: `${origin}/api/shipping`,
  MS_POS_API_URL: `${origin}/api/pos`,
  MS_ACCOUNTS_API_URL: `${origin}/api/accounts`,
  MS_REVIEW_API_URL: `${origin}/api/review`,
  MS_ANALYTICS_API_URL: `${origin}/api/analytics`,
  MS_SSO_SERVER_API_URL: `${origin}/api/sso`,
  MS_SOCKET_API_URL: origin,
  KIVO_WEB_URL: `${origin}/web/community`,
  TAVRINE_WEB_URL: `${origin}/web/shop`,
  TAVRINE_WEB_VN_URL: `${origin}/web/vn.shop`,
  REVIEW_WEB_URL: `${origin}/web/review`,
  DW_WEB_URL: `${origin}/web/magazine`,
  DOCUMENT_VIEWER_URL: `${origin}/web/viewer`,
  PRIVACY_POLICY_VN_URL: `${origin}/documents/privacy-policy.pdf`,
  TERMS_OF_SERVICE_VN_URL: `${origin}/documents/terms-of-service.pdf`,
  SSO_COOKIE_DOMAINS: `.${new URL(origin).hostname}`,
  SSO_STAGING_COOKIE_DOMAIN: '.staging.tavrine.example',
  PLAY_STORE_URL: `${origin}/web/shop?app=android`,
  APP_STORE_URL: `${origin}/web/shop?app=ios`,
  VOSPAY_FAQ_URL: `${origin}/web/shop/vospay-faq`,
  WHATSAPP_CHAT_URL: `${origin}/web/chat`,
  IMAGE_HOST_URL: `${origin}/pictures`,
  IMAGE_RESIZE_URL: `${origin}/cdn-cgi/image`,
  FILE_STORE_DOMAIN: `${new URL(origin).host}/files`,
  SUPPORT_EMAIL_ID: 'cs@tavrine.example',
  SUPPORT_EMAIL_VN: 'cskh@tavrine.example',
  MAPS_API_URL: `${origin}/maps/api`,
});

/** The same settings as build variables. */
export const sandboxVariables = (origin: string) =>
  Object.fromEntries(
    Object.entries(sandboxSettings(origin)).map(([name, value]) => [`EXPO_PUBLIC_${name}`, value]),
  );
