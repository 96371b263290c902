import type { RefObject } from 'react';
import { Platform, type View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** Gives the address of a picture of the view, which needs `collapsable={false}` to exist on Android. */
export async function captureView(
  view: RefObject<View | null>,
  { format = 'png', quality = 1 }: { format?: 'png' | 'jpg'; quality?: number } = {},
) {
  if (!view.current) throw new Error('The view to capture is not mounted');
  const result = Platform.OS === 'web' ? 'data-uri' : 'tmpfile';
  const address = await captureRef(view.current, { format, quality, result });
  return address.startsWith('/') ? `file://${address}` : address;
}
