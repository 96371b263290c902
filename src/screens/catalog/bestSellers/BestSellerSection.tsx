import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';
import { Block, CampaignVideo, CampaignVoucher, Divider, ListSpinner, LoadFailure } from '@/components';
import { columnCount } from '@/components/campaign/banners/BannerGrid';
import { sectionKind } from '@/components/campaign/sectionKind';
import type { BestSellers } from '@/stores/shop/bestSellers/BestSellers';
import type { CampaignSection, SectionBanner } from '@/types/campaign';
import { BannerDynamic } from '../lists/BannerDynamic';
import { BestSellerCategorySection } from './BestSellerCategorySection';
import { columnRatio } from './bannerRules';
import { BannerHero, ProductArticleBanner } from './banners';

interface BestSellerSectionProps {
  bestSellers: BestSellers;
  section: CampaignSection;
  sections: CampaignSection[];
  index: number;
  onPress: (banner: SectionBanner) => void;
}

export const BestSellerSection = observer((props: BestSellerSectionProps): ReactElement | null => {
  const { bestSellers, section, sections, index, onPress } = props;
  const isHeroAt = (position: number) => sections[position]?.banner_type === 'hero';

  switch (sectionKind(section)) {
    case 'hero':
      return <BannerHero bannerData={section.banner ?? []} divider={isHeroAt(index - 1)} onPress={onPress} />;
    case 'voucher':
      return <CampaignVoucher data={section} topSpace={0} />;
    case 'none/video-manual':
      return <CampaignVideo data={section} manualVideoData={section.video_manual} />;
    case 'dynamic-column': {
      const numColumn = columnCount(section.column?.mobile);
      return (
        <>
          <BannerDynamic
            withLabels
            banners={section.banner}
            numColumn={numColumn}
            ratio={columnRatio(numColumn, index)}
            onPress={onPress}
          />
          {!isHeroAt(index + 2) && <Divider size={8} />}
        </>
      );
    }
    case 'none/product': {
      const { getBestSellerProductArticle: products, getBestSellerError: error } = bestSellers;
      const standIn = error ? (
        <LoadFailure onRetry={bestSellers.getProductSection} />
      ) : (
        <ListSpinner size={30} />
      );
      return (
        <Block isKnown={(products ?? error) !== null}>
          {products ? (
            <ProductArticleBanner
              productData={products}
              horizontal={section.article_layout === 'horizontal'}
            />
          ) : (
            standIn
          )}
        </Block>
      );
    }
    case 'none/product-category':
      return (
        <BestSellerCategorySection bestSellers={bestSellers} categoryList={section.product_category ?? []} />
      );
    case 'main':
    case 'article':
    case 'tab':
    case 'product':
    case 'product-brand':
    case 'product-sliding':
    case 'curation':
    case 'none/video':
    case 'none/video_manual':
    case 'none/article':
    case null:
      return null;
  }
});
