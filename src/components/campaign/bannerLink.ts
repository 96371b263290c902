import type { SectionBanner } from '@/types/campaign';
import type { LinkTarget } from '@/utils/getScreen';

type Link = Omit<LinkTarget, 'navigation'>;

function plain({ more_info: info }: SectionBanner): Link {
  const link = info?.mobile_apps_link;
  return {
    pageType: link?.page_type,
    valueType: link?.value_type,
    url: info?.url,
    tab: info?.page_tab || link?.page_tab,
  };
}

/** How each kind of block reads its banners' links. */
export const BANNER_LINKS = {
  /** A landing page opens on top of the current one. */
  plain,
  /** A landing page opens in place of the current one. */
  replacing: (banner) => ({ ...plain(banner), fromBanner: true }),
  main(banner) {
    const link = plain(banner);
    const pageType = link.pageType === 'kivo_trovia' ? 'kivo_trovia_navigate' : link.pageType;
    return { ...link, pageType, fromBanner: true };
  },
  column(banner) {
    const link = plain(banner);
    // The back end writes an id as a number.
    const isCampaignToCampaign = String(link.valueType).includes('campaign');
    return { ...link, isCampaignToCampaign };
  },
} satisfies Record<string, (banner: SectionBanner) => Link>;

export type BannerLinkKind = keyof typeof BANNER_LINKS;
