import type { ExpoConfig } from 'expo/config';
import { PERMISSION_TEXTS } from './permissionTexts';

export type Plugins = NonNullable<ExpoConfig['plugins']>;

const { en } = PERMISSION_TEXTS;

/** Each module's permissions with their texts; what the app never asks for is turned off. */
export const PERMISSION_PLUGINS: Plugins = [
  ['expo-camera', { cameraPermission: en.camera, microphonePermission: false, recordAudioAndroid: false }],
  [
    'expo-image-picker',
    { cameraPermission: en.camera, photosPermission: en.photos, microphonePermission: false },
  ],
  [
    'expo-media-library',
    { photosPermission: en.photos, savePhotosPermission: en.savePhotos, granularPermissions: ['photo'] },
  ],
  [
    'expo-location',
    {
      locationWhenInUsePermission: en.location,
      locationAlwaysPermission: en.location,
      locationAlwaysAndWhenInUsePermission: en.location,
      motionUsagePermission: false,
    },
  ],
  ['expo-contacts', { contactsPermission: en.contacts }],
  ['expo-tracking-transparency', { userTrackingPermission: en.tracking }],
  ['expo-secure-store', { faceIDPermission: false }],
  ['expo-sensors', { motionPermission: false }],
];

export const PERMISSION_LOCALES: ExpoConfig['locales'] = Object.fromEntries(
  Object.entries(PERMISSION_TEXTS).map(([language, texts]) => [
    language,
    {
      ios: {
        NSCameraUsageDescription: texts.camera,
        NSContactsUsageDescription: texts.contacts,
        NSLocationAlwaysAndWhenInUseUsageDescription: texts.location,
        NSLocationAlwaysUsageDescription: texts.location,
        NSLocationWhenInUseUsageDescription: texts.location,
        NSPhotoLibraryAddUsageDescription: texts.savePhotos,
        NSPhotoLibraryUsageDescription: texts.photos,
        NSUserTrackingUsageDescription: texts.tracking,
      },
    },
  ]),
);

/** Libraries declare these, and the app has no use for them. */
export const BLOCKED_ANDROID_PERMISSIONS = [
  'android.permission.ACTIVITY_RECOGNITION',
  'android.permission.RECORD_AUDIO',
  'android.permission.SYSTEM_ALERT_WINDOW',
  'android.permission.WRITE_CONTACTS',
];
