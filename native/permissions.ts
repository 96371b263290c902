import type { ExpoConfig } from 'expo/config';

export type Plugins = NonNullable<ExpoConfig['plugins']>;

const CAMERA = 'Kivo uses the camera to scan products and to take photos for your reviews and profile.';
const PHOTOS = 'Kivo uses your photos for your reviews, profile, collections and e-gift cards.';
const SAVE_PHOTOS = 'Kivo saves QR codes to your photos.';
const LOCATION = 'Kivo uses your location to find the nearest Tavrine store and to pin your address.';
const CONTACTS = 'Kivo reads your contacts so that you can invite friends.';
const TRACKING = 'Kivo uses this to show you offers and products that suit you.';

/** Each module's permissions with their texts; what the app never asks for is turned off. */
export const PERMISSION_PLUGINS: Plugins = [
  ['expo-camera', { cameraPermission: CAMERA, microphonePermission: false, recordAudioAndroid: false }],
  ['expo-image-picker', { cameraPermission: CAMERA, photosPermission: PHOTOS, microphonePermission: false }],
  [
    'expo-media-library',
    { photosPermission: PHOTOS, savePhotosPermission: SAVE_PHOTOS, granularPermissions: ['photo'] },
  ],
  [
    'expo-location',
    {
      locationWhenInUsePermission: LOCATION,
      locationAlwaysPermission: LOCATION,
      locationAlwaysAndWhenInUsePermission: LOCATION,
      motionUsagePermission: false,
    },
  ],
  ['expo-contacts', { contactsPermission: CONTACTS }],
  ['expo-tracking-transparency', { userTrackingPermission: TRACKING }],
  ['expo-secure-store', { faceIDPermission: false }],
  ['expo-sensors', { motionPermission: false }],
];

/** Libraries declare these, and the app has no use for them. */
export const BLOCKED_ANDROID_PERMISSIONS = [
  'android.permission.ACTIVITY_RECOGNITION',
  'android.permission.RECORD_AUDIO',
  'android.permission.SYSTEM_ALERT_WINDOW',
  'android.permission.WRITE_CONTACTS',
];
