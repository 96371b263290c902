import type { RefObject } from 'react';
import { Platform, type View } from 'react-native';
import { tryCapture } from '@/components/capture/capture';
import { envConfig } from '@/config/envConfig';
import { savePicture } from '@/platform/downloads';
import { links } from '@/platform/links';
import { permissions } from '@/platform/permissions';
import { photoLibrary } from '@/platform/photoLibrary';
import { showSystemAlert } from '@/platform/systemAlert';
import { showErrorToast, showSuccessToast } from '@/utils/toast';

const STORAGE_RATIONALE = {
  title: 'Storage Permission Required',
  message: 'App needs access to your storage to download Photos',
};

const reportFailure = () => showErrorToast('Download Failed.');

export async function saveCapture(area: RefObject<View | null>) {
  const picture = await tryCapture(area);
  if (picture)
    await photoLibrary.save(picture).then(() => showSuccessToast('Downloaded Successfully'), reportFailure);
}

export async function downloadImage(url: string) {
  // Android versions that need no permission to add a photo grant it without asking.
  if (
    Platform.OS === 'android' &&
    (await permissions.request('WRITE_EXTERNAL_STORAGE', STORAGE_RATIONALE)) !== 'granted'
  ) {
    return showSystemAlert('', 'Storage Permission Not Granted');
  }

  try {
    await savePicture(url, `image_${Date.now()}.png`);
    showSuccessToast('Downloaded Successfully.');
  } catch {
    reportFailure();
  }
}

export async function openGoSendApp() {
  const { GOSEND_APP_URL, GOSEND_APP_STORE_URL, GOSEND_PLAY_STORE_URL } = envConfig;
  const storePage = Platform.OS === 'ios' ? GOSEND_APP_STORE_URL : GOSEND_PLAY_STORE_URL;
  const isInstalled = await links.canOpen(GOSEND_APP_URL);
  await links.open(isInstalled ? GOSEND_APP_URL : storePage).catch(() => showErrorToast('Failed to open'));
}
