import { setStringAsync } from 'expo-clipboard';

export async function writeClipboard(text: string) {
  await setStringAsync(text);
}
