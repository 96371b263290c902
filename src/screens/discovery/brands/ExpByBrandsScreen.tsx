import { observer } from 'mobx-react-lite';
import { FeaturedBrandsList, Page, TabBar } from '@/components';
import { useFirstShow } from '@/hooks/useFirstShow';
import type { RootStore } from '@/stores/RootStore';
import { useStores } from '@/stores/useStores';
import type { ScreenProps } from '@/types/navigation';
import { isVietnam } from '@/utils/session';
import { Band, PendingPage } from '../Page';
import { BrandNameTab, BrandOriginTab } from './brandTabs';

const TABS = [
  { key: 'BRAND_NAME', title: 'BRAND NAME' },
  { key: 'BRAND_ORIGINS', title: 'BRAND ORIGINS' },
] as const;

const reviewSide = ({ reviewStore: { brands } }: RootStore) => ({
  brands: brands.getFeaturedBrandsListResponse,
  featured: brands.getFeaturedBrandsResponse,
  error: brands.getBrandsError,
  load: () => void brands.getBrandsData(),
});

const shopSide = ({ shopStore: { brandList, shelves } }: RootStore) => ({
  brands: brandList.getBrandCatalogResponse,
  featured: shelves.getFeaturedBrandListResponse ?? (shelves.getFeaturedBrandListError && []),
  error: brandList.getBrandCatalogError,
  load() {
    void brandList.getBrandCatalogData();
    if (!isVietnam()) void shelves.getFeaturedBrandListData();
  },
});

export const ExpByBrandsScreen = observer(({ route }: ScreenProps<'ExpByBrandsScreen'>) => {
  const isReview = route.params?.source === 'ReviewScreen';
  const { brands, featured, error, load } = (isReview ? reviewSide : shopSide)(useStores());
  useFirstShow(load);
  if (!brands) return <PendingPage failed={error !== null} onRetry={load} />;

  return (
    <Page>
      {!isVietnam() && featured?.length !== 0 && (
        <>
          <FeaturedBrandsList data={featured} />
          <Band />
        </>
      )}
      <TabBar
        tabs={TABS}
        scrollEnabled={false}
        renderScene={({ route: tab }) =>
          tab.key === 'BRAND_NAME' ? (
            <BrandNameTab brands={brands} isReview={isReview} />
          ) : (
            <BrandOriginTab brands={brands} isReview={isReview} />
          )
        }
      />
    </Page>
  );
});
