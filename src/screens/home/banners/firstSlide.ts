import { prefetchPicture } from '@/components/Image/Image';
import { CONTENT_WIDTH } from '@/theme';
import type { Banner } from '@/types/banner';
import { isVideo, slideMedia } from './bannerRules';

/** Fetches the first slide's picture while the page that will show it is still being built. */
export async function prefetchFirstSlide(slides: Banner[] | null) {
  const url = slides?.[0] && slideMedia(slides[0]);
  if (url && !isVideo(url)) await prefetchPicture(url, CONTENT_WIDTH);
}
