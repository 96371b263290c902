import type { PickedImage } from '@/types/device';
import type { ProfilePayload } from '@/types/profile';
import { uploadPicture } from '../uploadPicture';

const PAYLOAD_FIELDS = [
  ['cover', 'meet_your_expert_banner'],
  ['profile', 'image'],
  ['banner', 'expert_profile_banner'],
] as const;

/** A text is the address of a picture that is already stored, such as the default one. */
export type ProfileImages = Partial<Record<(typeof PAYLOAD_FIELDS)[number][0], PickedImage | string | null>>;

/** Uploads the picked files one after the other and gives their addresses as payload fields. */
export async function uploadProfileImages(images: ProfileImages) {
  const addresses: ProfilePayload = {};
  for (const [kind, field] of PAYLOAD_FIELDS) {
    const image = images[kind];
    if (image && typeof image !== 'string') addresses[field] = await uploadPicture(image);
  }
  return addresses;
}
