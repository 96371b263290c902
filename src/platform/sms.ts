import { sendSMSAsync } from 'expo-sms';

/** Android never tells what the user did, which counts as sent. Fails on a device that cannot text. */
export async function composeSms(text: string, recipients: string[]): Promise<'sent' | 'cancelled'> {
  const { result } = await sendSMSAsync(recipients, text);
  return result === 'cancelled' ? 'cancelled' : 'sent';
}
