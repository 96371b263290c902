import type { Banner, BannerLink } from '@/types/banner';
import { idOf } from '../../kit/random';
import { daysAgo, inDays } from '../../kit/time';
import { type BannerDesign, bannerPicture } from '../../pictures/addresses';

export type Placed<Row extends Banner = Banner> = Row & {
  location: string;
  is_active: boolean;
  updated_at: string;
};

/** A running banner without a picture. */
export const textBanner = (location: string, title: string, rest: Partial<Banner> = {}): Placed => ({
  _id: idOf(`banner ${location} ${title}`),
  location,
  title,
  is_active: true,
  is_active_for_apps: true,
  start_date: daysAgo(3),
  end_date: inDays(14),
  updated_at: daysAgo(3),
  ...rest,
});

/** Some blocks take a picture by its type and others the second of the list, so every type holds the same one. */
export function pictureBanner(
  location: string,
  design: BannerDesign,
  more_info?: BannerLink,
  rest?: Partial<Banner>,
) {
  const url = bannerPicture(design);
  const images = ['default', 'mobile_web', 'image_mobile'].map((type) => ({ type, url }));
  return textBanner(location, design.title, { images, more_info, ...rest });
}
