import type * as Phone from './geolocation';
import { previewBridge } from './previewBridge';
import { previewAllows } from './previewPermissions';

// The sandbox's stores and addresses lie around here, wherever the browser is.
const JAKARTA = { latitude: -6.1951, longitude: 106.8231 };

export const readPosition: typeof Phone.readPosition = async () => {
  const { position = JAKARTA } = previewBridge.answers;
  if (!position) return { status: 'serviceOff' };
  return previewAllows('location')
    ? { status: 'found', position }
    : { status: 'failed', reason: 'Not allowed' };
};
