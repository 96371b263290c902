import type { RefObject } from 'react';
import { Platform, type View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { files } from './files';

/** Gives the address of a picture of the view, which needs `collapsable={false}` to exist on Android. */
export async function captureView(
  view: RefObject<View | null>,
  { format = 'png', quality = 1 }: { format?: 'png' | 'jpg'; quality?: number } = {},
) {
  if (!view.current) throw new Error('The view to capture is not mounted');
  const address = await captureRef(view.current, { format, quality, result: 'tmpfile' });
  // Android may put it in the external cache, from which no other app can be handed a file.
  if (Platform.OS === 'android')
    return files.move(address, files.cachePath(`capture-${Date.now()}.${format}`));
  return address.startsWith('/') ? `file://${address}` : address;
}
