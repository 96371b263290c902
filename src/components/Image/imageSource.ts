import type { ImageRequireSource } from 'react-native';
import { envConfig } from '@/config/envConfig';

export type PictureSource = ImageRequireSource | { uri?: string | null };

export type ResizeMode = keyof typeof CONTENT_FIT;

export const CONTENT_FIT = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
} as const;

/** The address, or the packaged picture; undefined when there is nothing to draw. */
export const pictureOf = (source?: PictureSource | null) =>
  typeof source === 'number' ? source : source?.uri || undefined;

/** The address of a copy that is `width` points wide. Only a picture on the web can be resized. */
export function resizedAddress(address: string, width: unknown) {
  const points = Number.parseInt(String(width), 10);
  if (!points || !/^https?:/i.test(address)) return address;
  return `${envConfig.IMAGE_RESIZE_URL}/w=${points},format=auto,dpr=1.99,quality=90/${address}`;
}
