import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';
import type { CampaignPage } from '@/stores/shop/campaigns/CampaignPage';
import type { CampaignSection } from '@/types/campaign';
import { CampaignCuration } from './banners/CampaignCuration';
import { CampaignDynamicBanneer } from './banners/CampaignDynamicBanneer';
import { CampaignHeroBanner } from './banners/CampaignHeroBanner';
import { CampaignMainBanner } from './banners/CampaignMainBanner';
import { CampaignVoucher } from './banners/CampaignVoucher';
import { CampaignArticle } from './media/CampaignArticle';
import { CampaignVideo } from './media/CampaignVideo';
import { CampaignDirectAddToBag } from './products/CampaignDirectAddToBag';
import { CampaignProductBrandList } from './products/CampaignProductBrandList';
import { CampaignProductCategory } from './products/CampaignProductCategory';
import { CampaignProductList } from './products/CampaignProductList';
import { CampaignProductSliding } from './products/CampaignProductSliding';
import { sectionKind } from './sectionKind';
import { CampaignTabList } from './tabs/CampaignTabList';

interface CampaignBlockProps {
  data: CampaignSection;
  page: CampaignPage;
  slug: string;
  isFirst: boolean;
}

/** One section of a campaign page. Other pages draw those alike that they have no rule of their own for. */
export const CampaignBlock = observer(
  ({ data, page, slug, isFirst }: CampaignBlockProps): ReactElement | null => {
    const withProducts = () => ({ data, product: page.getProductCampaignResponse });

    switch (sectionKind(data)) {
      case 'main':
      case 'article':
        return <CampaignMainBanner data={data} />;
      case 'tab':
        return (
          <CampaignTabList
            page={page}
            slug={slug}
            tab={data.banner}
            childs={page.getCampaignResponse?.childs}
            productCategoryHorizontal={0}
          />
        );
      case 'hero':
        return <CampaignHeroBanner data={data} isFirst={isFirst} />;
      case 'dynamic-column':
        return <CampaignDynamicBanneer data={data} />;
      case 'product':
        return <CampaignDirectAddToBag data={data} products={page.getProductBannerResponse} />;
      case 'voucher':
        return <CampaignVoucher data={data} />;
      case 'product-brand':
        return <CampaignProductBrandList {...withProducts()} slug={slug} />;
      case 'product-sliding':
        return (
          <CampaignProductSliding {...withProducts()} isFromCampaignScreen slug={slug} isPromotion={false} />
        );
      case 'curation':
        return <CampaignCuration data={data} />;
      case 'none/video':
        return <CampaignVideo {...withProducts()} />;
      case 'none/video-manual':
      case 'none/video_manual':
        return <CampaignVideo data={data} manualVideoData={data.video_manual} />;
      case 'none/article':
        return <CampaignArticle {...withProducts()} />;
      case 'none/product-category':
        return (
          <CampaignProductCategory
            showLoading
            data={data}
            product={page.getProductCampaignCategoryResponse}
            slug={slug}
            isPromotion={false}
            paddingLeft={16}
          />
        );
      case 'none/product':
        return (
          <CampaignProductList
            {...withProducts()}
            slug={slug}
            isPromotion={false}
            isLoading={page.campaignDataFetching}
            topSpace={0}
            onFetchMore={(wanted) => page.fetchMoreCampaignData({ ...wanted, slug, isPromotion: false })}
          />
        );
      case null:
        return null;
    }
  },
);
