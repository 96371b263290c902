import { imageUploadService } from '@/services/imageUploadService';
import type { PickedImage } from '@/types/device';
import type { ProfilePayload } from '@/types/profile';

const PAYLOAD_FIELDS = [
  ['cover', 'meet_your_expert_banner'],
  ['profile', 'image'],
  ['banner', 'expert_profile_banner'],
] as const;

/** A text is the address of a picture that is already stored, such as the default one. */
export type ProfileImages = Partial<Record<(typeof PAYLOAD_FIELDS)[number][0], PickedImage | string | null>>;

/** Uploads the picked files one after the other and gives their addresses as payload fields; one failure fails all. */
export async function uploadProfileImages(images: ProfileImages) {
  const addresses: ProfilePayload = {};
  for (const [kind, field] of PAYLOAD_FIELDS) {
    const image = images[kind];
    if (!image || typeof image === 'string') continue;

    const address = await imageUploadService.uploadImage(image);
    if (!address) throw new Error(`The ${kind} picture was not uploaded`);
    addresses[field] = address;
  }
  return addresses;
}
