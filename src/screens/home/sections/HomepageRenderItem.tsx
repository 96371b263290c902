import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';
import {
  CampaignCuration,
  CampaignDirectAddToBag,
  CampaignDynamicBanneer,
  CampaignHeroBanner,
  CampaignMainBanner,
  CampaignProductSliding,
  CampaignTabList,
  CampaignVoucher,
} from '@/components';
import type { DevicePosition } from '@/hooks/useDevicePosition';
import { useStores } from '@/stores/useStores';
import type { HomeSection } from '@/types/home';
import { isVietnam } from '@/utils/session';
import { FlashSale } from '../flashSale/FlashSale';
import { HomepageAllProduct } from '../products/HomepageAllProduct';
import { HomepageValuePackSection } from '../products/HomepageValuePackSection';
import { RecentlyViewSection } from '../products/RecentlyView';
import { StoreLocation } from '../stores/StoreLocation';

const SLUG = 'tavrine_homepage';

/** The block of one entry of the campaign-built home. */
export const HomepageRenderItem = observer(
  ({ section, location }: { section: HomeSection; location: DevicePosition }): ReactElement | null => {
    const { homeCampaign } = useStores().shopStore;

    switch (section.type) {
      case 'flash-sale':
        return <FlashSale />;
      case 'store-location':
        return isVietnam() ? null : <StoreLocation location={location} />;
      case 'recently-view':
        return <RecentlyViewSection isComponentLoaded={section.isComponentLoaded} />;
      case 'homepage-value-pack':
        return <HomepageValuePackSection data={section.data} products={section.products} />;
      case 'homepage-all-product':
        return <HomepageAllProduct />;
      case 'main':
        return <CampaignMainBanner data={section.item} />;
      case 'hero':
        return <CampaignHeroBanner isHome data={section.item} />;
      case 'dynamic-column':
        return <CampaignDynamicBanneer isFromHomePage data={section.item} bottomSpace={0} />;
      case 'product':
        return (
          <CampaignDirectAddToBag
            data={section.item}
            products={homeCampaign.getProductHomepageBannerResponse}
          />
        );
      case 'voucher':
        return <CampaignVoucher data={section.item} />;
      case 'curation':
        return <CampaignCuration data={section.item} />;
      case 'tab':
        return section.item.banner?.length ? (
          <CampaignTabList
            from_homepage_campaign
            data={section.item}
            slug={SLUG}
            tab={section.item.banner}
            childs={homeCampaign.getHomePageCampaignResponse?.childs}
            title_section_display={section.item.title_section_display}
          />
        ) : null;
      case 'product-sliding':
        return (
          <CampaignProductSliding
            isFromCampaignScreen
            data={section.item}
            product={homeCampaign.getProductHomepageCampaignResponse}
            slug={SLUG}
            topSpace={0}
          />
        );
      // The header stands above the list, the page itself draws the banner block, which draws the menu, and packs have an
      // entry of their own.
      case 'banner-content-shop':
      case 'shop-header':
      case 'shop-home-menu':
      case 'product-brand':
        return null;
    }
  },
);
