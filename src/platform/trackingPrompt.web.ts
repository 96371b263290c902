import { previewPrompt } from './previewPermissions';
import type * as Phone from './trackingPrompt';

export const requestTracking: typeof Phone.requestTracking = async () =>
  previewPrompt('tracking') === 'granted';
