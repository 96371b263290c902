import { previewBridge, recordSent } from './previewBridge';
import { showPreviewNotice } from './previewNotice';
import type * as Phone from './sms';

export const composeSms: typeof Phone.composeSms = async (text, recipients) => {
  recordSent('sms', { text, recipients });
  showPreviewNotice('A phone would open its SMS composer');
  return previewBridge.answers.sms ?? 'sent';
};
