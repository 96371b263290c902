/** How the app names itself to the phone and to outside services. */
export const IDENTITY = {
  ANDROID_PACKAGE_ID: 'com.orvanta.kivo',
  IOS_BUNDLE_ID: 'com.orvanta-ios.kivo',
  APP_GROUP_IOS: 'group.com.orvanta-ios.kivo',
  INSIDER_PARTNER_NAME_ID: 'tavrineid',
  INSIDER_PARTNER_NAME_VN: 'tavrinevn',
} as const;
