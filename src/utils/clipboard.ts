import { writeClipboard } from '@/platform/clipboard';
import { showToast, type ToastOptions } from './toast';

export function copyToClipboard(
  value: string | number,
  text = 'copied',
  type: ToastOptions['type'] = 'successWithClose',
) {
  writeClipboard(String(value)).catch((error) => console.log('Clipboard error:', String(error)));
  showToast({ type, text1: text, visibilityTime: 5000 });
}
