import { envConfig } from '@/config/envConfig';
import { links } from '@/platform/links';
import { encodeComponent } from './address';
import { localNumberIn } from './phone';
import { showErrorToast } from './toast';

const reportMissingApp = () => showErrorToast('WhatsApp is not installed on this device');

/** Opens a chat with an Indonesian number. */
export async function openWhatsApp(number?: string | null, message?: string | null) {
  if (!number || !message) return;
  const url = `${envConfig.WHATSAPP_CHAT_URL}/+62${localNumberIn(number, '+62')}?text=${encodeComponent(message)}`;
  if (await links.canOpen(url)) await links.open(url).catch(reportMissingApp);
  else reportMissingApp();
}
