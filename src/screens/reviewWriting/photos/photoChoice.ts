import type { PickedImage } from '@/types/device';

export const MAX_PHOTOS = 6;

/** Picking a photo that is already chosen un-chooses it. */
export function togglePhotos(chosen: PickedImage[], picked: PickedImage[], limit: number) {
  let next = chosen;
  for (const photo of picked) {
    const others = next.filter(({ filepath }) => filepath !== photo.filepath);
    next = others.length < next.length ? others : [...next, photo];
  }
  return next.slice(0, limit);
}
