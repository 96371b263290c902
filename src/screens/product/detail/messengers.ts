import { Platform } from 'react-native';
import { envConfig } from '@/config/envConfig';
import { links } from '@/platform/links';

async function openApp(link: string, storePages: { android: string; ios: string }) {
  const storePage = Platform.OS === 'ios' ? storePages.ios : storePages.android;
  const address = (await links.canOpen(link)) ? link : storePage;
  await links.open(address).catch((error) => console.log('An error occurred', String(error)));
}

export const chatOnWhatsApp = () =>
  openApp(`whatsapp://send?phone=${envConfig.SUPPORT_WHATSAPP_NUMBER}`, {
    android: envConfig.WHATSAPP_PLAY_STORE_URL,
    ios: envConfig.WHATSAPP_APP_STORE_URL,
  });

export const chatOnLine = () =>
  openApp(`line://ti/p/~${envConfig.SUPPORT_LINE_ID}`, {
    android: envConfig.LINE_PLAY_STORE_URL,
    ios: envConfig.LINE_APP_STORE_URL,
  });
