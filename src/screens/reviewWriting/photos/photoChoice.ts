import type { PickedImage } from '@/types/device';
import { toggled } from '@/utils/lists';

export const MAX_PHOTOS = 6;

/** Picking a photo that is already chosen un-chooses it. */
export const togglePhotos = (chosen: PickedImage[], picked: PickedImage[], limit: number) =>
  picked.reduce((next, photo) => toggled(next, photo, ({ filepath }) => filepath), chosen).slice(0, limit);
