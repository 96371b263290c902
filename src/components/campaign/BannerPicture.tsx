import { CustomSpacing } from '@/theme';
import type { SectionBanner } from '@/types/campaign';
import { ImageUriRealSize } from '../Image/ImageUriRealSize';

/** A banner's picture, as wide as its container and at its own proportions. */
export const BannerPicture = ({ banner, radius = 0 }: { banner: SectionBanner; radius?: number }) => (
  <ImageUriRealSize
    useCdn
    source={{ uri: banner.image?.mobile }}
    style={{ borderRadius: CustomSpacing(radius) }}
  />
);
