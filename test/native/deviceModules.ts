/*
 * Replaces the device's native modules with mocks that answer from one shared phone object, so a
 * test describes a device by setting fields there and the app code meets it through the usual
 * imports. Permission answers, position, chosen photos, clipboard and files all go through that
 * object, and a hook puts it back to fresh values before each test. The imports carry a mock
 * prefix because Jest lifts jest.mock calls above the imports and lets a factory use an outer
 * variable only if its name starts that way.
 */
import { permissionAnswers as mockAnswers, phone as mockPhone, resetPhone } from './phone';

// The reset assigns new values into the same object, so factories that already hold mockPhone see
// them. A reference kept to an inner value, such as the old files map, goes stale.
beforeEach(resetPhone);

// These three need behaviour of their own and share the phone's state. The require sits inside the
// factory because the lifted call runs before this file's imports.
jest.mock('expo-file-system', () => require('./fileSystem'));
jest.mock('expo-image-manipulator', () => require('./imageManipulator'));
jest.mock('expo-video', () => require('./video'));

jest.mock('expo-camera', () => {
  // The pair looks up the phone's permissions when called, not here, so a permission that a test
  // sets after this factory has run still counts.
  const { read, ask } = mockAnswers('camera');
  return {
    CameraView: 'CameraView',
    Camera: { getCameraPermissionsAsync: read, requestCameraPermissionsAsync: ask },
  };
});

jest.mock('expo-contacts', () => {
  const { read, ask } = mockAnswers('contacts');
  // The address book is empty unless a test gives this mock another answer.
  const Contact = { getAllDetails: jest.fn(async () => []) };
  return { Contact, ContactField: {}, getPermissionsAsync: read, requestPermissionsAsync: ask };
});

jest.mock('expo-media-library', () => {
  const { read, ask } = mockAnswers('photos');
  return { Asset: { create: jest.fn() }, getPermissionsAsync: read, requestPermissionsAsync: ask };
});

// Foreground and background access are separate permissions, so one can be granted while the other
// is refused. Taking read and ask from separate mockAnswers calls is fine, as their state lives in
// the phone.
jest.mock('expo-location', () => ({
  Accuracy: {},
  getForegroundPermissionsAsync: mockAnswers('location').read,
  requestForegroundPermissionsAsync: mockAnswers('location').ask,
  getBackgroundPermissionsAsync: mockAnswers('locationAlways').read,
  requestBackgroundPermissionsAsync: mockAnswers('locationAlways').ask,
  // A null position stands for a location service that is off, so one field drives both this
  // answer and the coordinates.
  hasServicesEnabledAsync: async () => mockPhone.position !== null,
  // With no last known position, coordinates can come only from getCurrentPositionAsync.
  getLastKnownPositionAsync: async () => null,
  getCurrentPositionAsync: jest.fn(async () => ({ coords: mockPhone.position })),
}));

jest.mock('expo-image-picker', () => {
  // An empty chosenPhotos becomes null assets, the picker's form for a cancellation. Library and
  // camera share this answer.
  const choose = async () => ({ assets: mockPhone.chosenPhotos.length > 0 ? mockPhone.chosenPhotos : null });
  return {
    UIImagePickerPreferredAssetRepresentationMode: {},
    launchImageLibraryAsync: jest.fn(choose),
    launchCameraAsync: jest.fn(choose),
  };
});

jest.mock('expo-clipboard', () => ({
  // Writes into the shared phone, where a test can read back what was copied.
  setStringAsync: async (clipboard: string) => Object.assign(mockPhone, { clipboard }),
}));

jest.mock('expo-sms', () => ({ sendSMSAsync: jest.fn(async () => ({ result: 'sent' })) }));

// The __esModule mark makes a default import resolve to the default entry; without it, Babel's
// interop would hand over this whole object.
jest.mock('react-native-share', () => ({
  __esModule: true,
  Social: {
    Email: 'email',
    Facebook: 'facebook',
    Instagram: 'instagram',
    InstagramStories: 'instagramstories',
    Twitter: 'twitter',
    Whatsapp: 'whatsapp',
  },
  default: {
    open: jest.fn(),
    shareSingle: jest.fn(),
    isPackageInstalled: jest.fn(async () => ({ isInstalled: true })),
  },
}));

// These render as host elements of the same name, whose props a test can read and whose events it can fire.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-maps', () => ({ __esModule: true, default: 'MapView', PROVIDER_GOOGLE: 'google' }));
// The thumbnail is derived from the id, so id "abc" gives a picture named abc.jpg.
jest.mock('react-native-youtube-iframe', () => ({
  __esModule: true,
  default: 'YoutubeIframe',
  getYoutubeMeta: jest.fn(async (id: string) => ({ thumbnail_url: `https://video.example.com/${id}.jpg` })),
}));

jest.mock('react-native-view-shot', () => ({
  captureRef: jest.fn(async () => {
    // The returned address has to exist in the phone's files, or reading or moving the capture
    // would throw. A second capture overwrites the first.
    mockPhone.files.set('file:///cache/capture.png', new Uint8Array(1));
    return 'file:///cache/capture.png';
  }),
}));

jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: 'DateTimePicker',
  DateTimePickerAndroid: { open: jest.fn(), dismiss: jest.fn() },
}));

jest.mock('react-native-network-logger', () => ({
  __esModule: true,
  default: 'NetworkLogger',
  startNetworkLogging: jest.fn(),
}));

jest.mock('expo-sensors', () => ({
  Accelerometer: { setUpdateInterval: jest.fn(), addListener: jest.fn(() => ({ remove: jest.fn() })) },
}));

// Permission answers follow the phone, while scheduling is only recorded. The listener hands back
// a subscription with remove, which code that cleans up after itself calls.
jest.mock('expo-notifications', () => {
  const { read, ask } = mockAnswers('notifications');
  return {
    AndroidImportance: { HIGH: 'high' },
    AndroidNotificationPriority: { HIGH: 'high' },
    IosAuthorizationStatus: { PROVISIONAL: 'provisional' },
    getPermissionsAsync: read,
    requestPermissionsAsync: ask,
    setNotificationHandler: jest.fn(),
    setNotificationChannelAsync: jest.fn(),
    scheduleNotificationAsync: jest.fn(),
    addNotificationResponseReceivedListener: jest.fn(() => ({ remove: jest.fn() })),
  };
});
