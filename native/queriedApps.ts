/** Both systems deny that another app is installed unless the build names it. */
export const QUERIED_SCHEMES = [
  'https',
  'mailto',
  'tel',
  'sms',
  'fb',
  'instagram',
  'instagram-stories',
  'twitter',
  'whatsapp',
  'line',
  'gojek',
];

export const QUERIED_PACKAGES = [
  'com.facebook.katana',
  'com.instagram.android',
  'com.twitter.android',
  'com.whatsapp',
];
