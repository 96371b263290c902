import { observer } from 'mobx-react-lite';
import type { ComponentProps, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BannerPicture,
  CampaignDynamicBanneer,
  CampaignHeroBanner,
  CampaignProductList,
  CampaignVideo,
} from '@/components';
import { promotionKind } from '@/components/campaign/sectionKind';
import type { CampaignPage } from '@/stores/shop/campaigns/CampaignPage';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { CampaignSection } from '@/types/campaign';
import { CampaignCounDownBanner } from './CampaignCounDownBanner';
import { CampaignTab } from './CampaignTab';
import { CampaignProductClassBanner, CampaignVoucherBanner } from './cardBanners';

interface PromotionBlockProps {
  data: CampaignSection;
  page: CampaignPage;
  slug: string;
  isFirst: boolean;
  tabs: ComponentProps<typeof CampaignTab>;
}

export const PromotionBlock = observer(
  ({ data, page, slug, isFirst, tabs }: PromotionBlockProps): ReactElement | null => {
    switch (promotionKind(data)) {
      case 'banner/tab_banner':
        return <CampaignTab {...tabs} />;
      case 'banner/countdown_banner':
        return <CampaignCounDownBanner data={data} />;
      case 'banner/main':
      case 'banner/title':
        return (
          <>
            {data.banner?.map((banner, index) => (
              <View key={index} style={[styles.picture, data.sub_type === 'title' && styles.inset]}>
                <BannerPicture banner={banner} shape={data.sub_type === 'title' ? 'title' : 'page'} />
              </View>
            ))}
          </>
        );
      case 'banner/dynamic_column_banner':
        return <CampaignDynamicBanneer isPromotion data={data} />;
      case 'banner/hero':
        return <CampaignHeroBanner data={data} isFirst={isFirst} />;
      case 'banner/voucher_banner':
        return <CampaignVoucherBanner data={data} />;
      case 'banner/product_class_banner':
        return <CampaignProductClassBanner data={data} />;
      case 'product':
        return (
          <CampaignProductList
            isPromotion
            data={data}
            product={page.getProductCampaignResponse}
            slug={slug}
            topSpace={0}
            onFetchMore={(wanted) => page.fetchMoreCampaignData({ ...wanted, slug, isPromotion: true })}
          />
        );
      case 'video_manual':
        return <CampaignVideo data={data} manualVideoData={data.video_manual} />;
      // No posts are loaded for a promotion, so its "article" and "video" sections have nothing to show either.
      case null:
        return null;
    }
  },
);

const styles = StyleSheet.create({
  picture: { marginBottom: CustomSpacing(16) },
  inset: { marginHorizontal: PAGE_MARGIN },
});
