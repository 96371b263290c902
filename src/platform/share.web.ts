import { recordSent } from './previewBridge';
import { showPreviewNotice } from './previewNotice';
import type { share as PhoneShare } from './share';

export const share: typeof PhoneShare = {
  async openSheet(content) {
    recordSent('shareSheet', content);
    showPreviewNotice('A phone would open its share sheet');
  },

  async toApp(content) {
    recordSent('shareToApp', content);
    showPreviewNotice('A phone would hand this to the other app');
  },

  isPackageInstalled: async () => false,
};
