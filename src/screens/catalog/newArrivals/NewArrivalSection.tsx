import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';
import { CampaignBlock, CampaignProductList, CampaignVideo, Divider } from '@/components';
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
  // The campaign blocks find their products in what a campaign page loaded last.
  const { campaign } = useStores().shopStore;
  const withEntries = () => ({ item: data, section: newArrivals.getNewArrivalCampaignSectionResponse ?? [] });

  switch (newArrivalKind(data)) {
    case 'category-tabs':
      return <NewArrivalCategoryTabs newArrivals={newArrivals} {...withEntries()} />;
    case 'product-rail':
      return <NewArrivalProductRail {...withEntries()} />;
    case 'product-sliding':
      return <NewArrivalProductSliding {...withEntries()} />;
    case 'dynamic-column':
      return <NewArrivalDynamicColumn data={data} />;
    case 'product':
      return <ProductClassBanner data={data} />;
    case 'none/video_manual':
      return <CampaignVideo data={data} product={campaign.getProductCampaignResponse} />;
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
      return null;
    default:
      return <CampaignBlock data={data} page={campaign} slug={slug} isFirst={index === 0} />;
  }
});

export const NewArrivalSection = (props: NewArrivalSectionProps) => (
  <>
    {props.index > 0 && DIVIDED.includes(newArrivalKind(props.item)) && <Divider size={8} />}
    <Block {...props} />
  </>
);
