import { previewBridge, recordSent } from './previewBridge';
import type * as Phone from './trackingPrompt';

export const requestTracking: typeof Phone.requestTracking = async () => {
  recordSent('trackingPrompt');
  return (previewBridge.answers.permissions?.tracking ?? 'granted') === 'granted';
};
