import type { Banner, BannerLink } from '@/types/banner';

/** A banner or promotion holds a picture for each place that shows it. */
export const pictureOfType = (banner: Pick<Banner, 'images'> | null | undefined, type: string) =>
  banner?.images?.find((image) => image.type === type)?.url;

/** A link of the back office, as `getScreen` takes it. */
export const linkTarget = (link: BannerLink | undefined, url?: string) => ({
  pageType: link?.page_type,
  valueType: link?.value_type,
  tab: link?.page_tab,
  url,
});

export const targetOf = ({ more_info, url }: Pick<Banner, 'url'> & { more_info?: BannerLink }) =>
  linkTarget(more_info, url);
