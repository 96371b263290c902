import { CustomSpacing } from '@/theme';
import type { SectionBanner } from '@/types/campaign';
import { ImageUriRealSize } from '../Image/ImageUriRealSize';
import { BANNER_RATIOS, type BannerShape } from './metrics';

interface BannerPictureProps {
  banner: SectionBanner;
  /** What such a banner usually is; its room is kept while it loads. */
  shape: BannerShape;
  radius?: number;
}

/** A banner's picture, as wide as its container and at its own proportions. */
export const BannerPicture = ({ banner, shape, radius = 0 }: BannerPictureProps) => (
  <ImageUriRealSize
    useCdn
    source={{ uri: banner.image?.mobile }}
    expectedRatio={BANNER_RATIOS[shape]}
    style={{ borderRadius: CustomSpacing(radius) }}
  />
);
