import { envConfig } from '@/config/envConfig';
import { links } from '@/platform/links';
import { encodeComponent } from './address';
import { showErrorToast } from './toast';

const reportMissingApp = () => showErrorToast('WhatsApp is not installed on this device');

/** Opens a chat with an Indonesian number, given without its calling code. */
export async function openWhatsApp(localNumber?: string | null, message?: string | null) {
  if (!localNumber || !message) return;
  const url = `${envConfig.WHATSAPP_CHAT_URL}/+62${encodeComponent(localNumber)}?text=${encodeComponent(message)}`;
  if (await links.canOpen(url)) await links.open(url).catch(reportMissingApp);
  else reportMissingApp();
}
