import type { links as PhoneLinks } from './links';
import { previewBridge, recordSent } from './previewBridge';
import { showPreviewNotice } from './previewNotice';

async function canOpen(url: string) {
  const scheme = /^([a-z][a-z\d+.-]*):/i.exec(url)?.[1];
  return scheme !== undefined && !previewBridge.answers.missingApps?.includes(scheme);
}

async function openSettings(page: string) {
  recordSent('settings', page);
  showPreviewNotice(`A phone would open its ${page} settings`);
}

export const links: typeof PhoneLinks = {
  canOpen,

  async open(url) {
    if (!(await canOpen(url))) throw new Error('No app opens this address');
    recordSent('link', url);
    // Following it is left to the person, so that the preview never leaves the machine by itself.
    showPreviewNotice('A phone would open a link', /^https?:/i.test(url) ? url : undefined);
  },

  openAppSettings: () => openSettings('app'),
  openLocationSettings: () => openSettings('location'),
};
