import { Platform } from 'react-native';
import { envConfig } from '@/config/envConfig';
import { facebook } from '@/platform/facebook';
import { links } from '@/platform/links';
import { type AppShareContent, type ShareContent, share } from '@/platform/share';
import type { FacebookShareContent } from '@/types/trackers';
import { showErrorToast } from './toast';

export type ShareApp = 'instagram' | 'whatsapp' | 'facebook' | 'twitter' | 'email';

interface AppEntry {
  scheme: string;
  androidPackage?: string;
  /** Where a picture goes, when that is not simply the app. */
  imageTarget?: Pick<AppShareContent, 'social' | 'appId'>;
}

const APPS: Record<ShareApp, AppEntry> = {
  instagram: {
    scheme: 'instagram://',
    androidPackage: 'com.instagram.android',
    imageTarget: { social: 'instagramstories', appId: envConfig.FB_APP_ID },
  },
  whatsapp: { scheme: 'whatsapp://', androidPackage: 'com.whatsapp' },
  facebook: {
    scheme: 'fb://',
    androidPackage: 'com.facebook.katana',
    imageTarget: { social: 'facebook', appId: envConfig.FB_APP_ID },
  },
  twitter: { scheme: 'twitter://', androidPackage: 'com.twitter.android' },
  email: { scheme: 'mailto://:' },
};

const DEFAULT_TITLE = 'Share via';
const SHEET_OPENING_MS = 500;

const isIos = Platform.OS === 'ios';
const ignore = () => undefined;

// The caller's own sheet must be gone before the system presents another.
const letSheetClose = () => new Promise((resolve) => setTimeout(resolve, 200));

async function isInstalled(app: ShareApp) {
  const { scheme, androidPackage } = APPS[app];
  try {
    return await (Platform.OS === 'android' && androidPackage
      ? share.isPackageInstalled(androidPackage)
      : links.canOpen(scheme));
  } catch (error) {
    console.log(`Error checking if ${app} is installed:`, error);
    return false;
  }
}

async function ensureInstalled(app: ShareApp) {
  const installed = await isInstalled(app);
  if (!installed) showErrorToast(`${app.charAt(0).toUpperCase()}${app.slice(1)} is not installed`);
  return installed;
}

async function shareWithFacebookDialog(content: FacebookShareContent) {
  try {
    if (!(await facebook.canShare(content))) return console.log('Sharing content is not available');
    const { isCancelled, postId } = await facebook.share(content);
    console.log(isCancelled ? 'Share was cancelled' : `Share was successful with postId: ${postId}`);
  } catch (error) {
    console.log('Error sharing to Facebook:', error);
  }
}

/** By a clock that the user cannot set back. */
let sheetOpenedAt = Number.NEGATIVE_INFINITY;

/** Opens the system's sheet. That takes a moment to come up, in which a second tap must not open another. */
export async function openNativeShare(title?: string, message = '') {
  if (performance.now() - sheetOpenedAt < SHEET_OPENING_MS) return;
  sheetOpenedAt = performance.now();
  await share.openSheet({ title: title || DEFAULT_TITLE, message }).catch(ignore);
}

export async function openNativeSingleShare(title?: string, link = '', app: ShareApp = 'whatsapp') {
  if (!(await ensureInstalled(app))) return;
  if (isIos && app === 'facebook') return shareWithFacebookDialog({ contentType: 'link', contentUrl: link });

  const content = { title: title || DEFAULT_TITLE, message: '', url: link, social: app };
  await letSheetClose();
  await share
    .toApp(content)
    .catch(() => share.openSheet(content))
    .catch(ignore);
}

export async function imageSingleShare(options: ShareContent, app: ShareApp) {
  if (!(await ensureInstalled(app))) return;

  const content = { ...options, social: app, ...APPS[app].imageTarget };
  await letSheetClose();
  if (isIos && app === 'facebook') {
    return shareWithFacebookDialog({ contentType: 'photo', photos: [{ imageUrl: options.url ?? '' }] });
  }
  await (isIos && app === 'whatsapp' ? share.openSheet(content) : share.toApp(content)).catch(ignore);
}
