import { observer } from 'mobx-react-lite';
import { FeaturedBrandsList, TabBar } from '@/components';
import { t } from '@/i18n';
import type { RootStore } from '@/stores/RootStore';
import { useStores } from '@/stores/useStores';
import type { ScreenProps } from '@/types/navigation';
import { getAlphabetNotNull, groupFirstAlphabet } from '@/utils/alphabet';
import { brandOrigins, letterIndex } from '@/utils/brandIndex';
import { isVietnam } from '@/utils/session';
import { Band, Page, PendingPage } from '../Page';
import { useFirstShow } from '../useFirstShow';
import { LetterBrowser } from './LetterBrowser';
import { BrandRow, OriginRow } from './nameRows';

const TABS = [
  { key: 'BRAND_NAME', title: 'BRAND NAME' },
  { key: 'BRAND_ORIGINS', title: 'BRAND ORIGINS' },
] as const;

const reviewSide = ({ reviewStore: { brands } }: RootStore) => ({
  brands: brands.getFeaturedBrandsListResponse,
  featured: brands.getFeaturedBrandsResponse,
  error: brands.getBrandsError,
  load() {
    brands.resetGetFeaturedBrandsList();
    void brands.getBrandsData();
  },
});

const shopSide = ({ shopStore: { brandList, shelves } }: RootStore) => ({
  brands: brandList.getBrandCatalogResponse,
  featured: shelves.getFeaturedBrandListResponse,
  error: brandList.getBrandCatalogError,
  load() {
    brandList.resetShopGetBrandCatalog();
    void brandList.getBrandCatalogData();
    if (!isVietnam()) void shelves.getFeaturedBrandListData();
  },
});

export const ExpByBrandsScreen = observer(({ route }: ScreenProps<'ExpByBrandsScreen'>) => {
  const isReview = route.params?.source === 'ReviewScreen';
  const { brands, featured, error, load } = (isReview ? reviewSide : shopSide)(useStores());
  useFirstShow(load);
  if (!brands) return <PendingPage failed={error !== null} onRetry={load} />;

  const origins = brandOrigins(brands);
  const initials = getAlphabetNotNull(brands, true);
  const mark = isReview ? 'circle' : 'bold';

  const byName = (
    <LetterBrowser
      listing={{
        items: brands,
        nameOf: ({ name }) => name ?? '',
        whole: isReview ? brands : groupFirstAlphabet(brands, 'name'),
        matchesStart: !isReview,
      }}
      listed={isReview ? undefined : initials.brands_name}
      mark={mark}
      noneFound={t('noDataBrand')}
      renderItem={(brand) => <BrandRow brand={brand} />}
    />
  );

  const byOrigin = (
    <LetterBrowser
      listing={{ items: origins, nameOf: ({ country }) => country, whole: letterIndex(origins, 'country') }}
      listed={initials.brands_origin}
      mark={mark}
      noneFound={t('noOriginFound')}
      renderItem={(origin) => <OriginRow origin={origin} />}
    />
  );

  return (
    <Page>
      {!isVietnam() && (
        <>
          <FeaturedBrandsList data={featured} />
          <Band />
        </>
      )}
      <TabBar
        tabs={TABS}
        scrollEnabled={false}
        renderScene={({ route: tab }) => (tab.key === 'BRAND_NAME' ? byName : byOrigin)}
      />
    </Page>
  );
});
