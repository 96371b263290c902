import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';
import {
  CampaignArticle,
  CampaignCuration,
  CampaignHeroBanner,
  CampaignMainBanner,
  CampaignProductBrandList,
  CampaignProductCategory,
  CampaignProductList,
  CampaignVideo,
  CampaignVoucher,
  Divider,
} from '@/components';
import type { NewArrivals } from '@/stores/shop/campaigns/NewArrivals';
import { useStores } from '@/stores/useStores';
import type { CampaignSection } from '@/types/campaign';
import { NewArrivalCategoryTabs } from './NewArrivalCategoryTabs';
import { NewArrivalDynamicColumn } from './NewArrivalDynamicColumn';
import { NewArrivalProductRail } from './NewArrivalProductRail';
import { NewArrivalProductSliding } from './NewArrivalProductSliding';
import { ProductClassBanner } from './ProductClassBanner';
import { newArrivalKind } from './sectionRules';

interface NewArrivalSectionProps {
  newArrivals: NewArrivals;
  item: CampaignSection;
  index: number;
  slug: string;
}

const DIVIDED: ReturnType<typeof newArrivalKind>[] = ['category-tabs', 'product-rail', 'hero'];

const Block = observer((props: NewArrivalSectionProps): ReactElement | null => {
  const { newArrivals, item: data, index, slug } = props;
  const { campaign } = useStores().shopStore;
  const withEntries = () => ({ item: data, section: newArrivals.getNewArrivalCampaignSectionResponse ?? [] });
  // The campaign blocks find their products in what a campaign page loaded last.
  const withProducts = () => ({ data, product: campaign.getProductCampaignResponse });

  switch (newArrivalKind(data)) {
    case 'category-tabs':
      return <NewArrivalCategoryTabs newArrivals={newArrivals} {...withEntries()} />;
    case 'product-rail':
      return <NewArrivalProductRail {...withEntries()} />;
    case 'hero':
      return <CampaignHeroBanner data={data} isFirst={index === 0} />;
    case 'main':
    case 'article':
      return <CampaignMainBanner data={data} />;
    case 'product-sliding':
      return <NewArrivalProductSliding {...withEntries()} />;
    case 'dynamic-column':
      return <NewArrivalDynamicColumn data={data} />;
    case 'product':
      return <ProductClassBanner data={data} />;
    case 'voucher':
      return <CampaignVoucher data={data} />;
    case 'product-brand':
      return <CampaignProductBrandList {...withProducts()} slug={slug} />;
    case 'curation':
      return <CampaignCuration data={data} />;
    case 'none/video-manual':
      return <CampaignVideo data={data} manualVideoData={data.video_manual} />;
    case 'none/video':
    case 'none/video_manual':
      return <CampaignVideo {...withProducts()} />;
    case 'none/article':
      return <CampaignArticle {...withProducts()} />;
    case 'none/product-category':
      return (
        <CampaignProductCategory
          showLoading
          data={data}
          product={campaign.getProductCampaignCategoryResponse}
          slug={slug}
          isPromotion={false}
          paddingLeft={16}
        />
      );
    case 'none/product':
      return (
        <CampaignProductList
          data={data}
          // This page never loads them, so it must not wait for them.
          product={campaign.getProductCampaignResponse ?? []}
          slug={slug}
          isPromotion={false}
          isLoading={campaign.campaignDataFetching}
          onFetchMore={({ title, skip }) =>
            campaign.fetchMoreCampaignData({ slug, title, skip, isPromotion: false })
          }
        />
      );
    case 'tab':
    case null:
      return null;
  }
});

export const NewArrivalSection = (props: NewArrivalSectionProps) => (
  <>
    {props.index > 0 && DIVIDED.includes(newArrivalKind(props.item)) && <Divider size={8} />}
    <Block {...props} />
  </>
);
