import { watchToasts } from '@test/toasts';
import { Linking } from 'react-native';
import { envConfig } from '@/config/envConfig';
import { openWhatsApp } from './whatsApp';

test('a chat opens with its message, and a missing app is reported', async () => {
  const toasts = watchToasts();
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValueOnce(true).mockResolvedValueOnce(false);

  await openWhatsApp('800', '');
  await openWhatsApp('+62 800?x', 'Hi & bye');
  await openWhatsApp('800', 'Hi');

  expect(open.mock.calls).toEqual([[`${envConfig.WHATSAPP_CHAT_URL}/+62800?text=Hi%20%26%20bye`]]);
  expect(toasts()).toEqual(['WhatsApp is not installed on this device']);
});
