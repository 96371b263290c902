import type * as Phone from './clipboard';
import { recordSent } from './previewBridge';

export const writeClipboard: typeof Phone.writeClipboard = async (text) => {
  recordSent('clipboard', text);
  await navigator.clipboard.writeText(text);
};
