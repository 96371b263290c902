import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';

/** Only iOS prompts, and only the first time. */
export const requestTracking = () =>
  requestTrackingPermissionsAsync().then(
    ({ granted }) => granted,
    () => false,
  );
