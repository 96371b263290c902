import { ProductCardRail, SkeletonPlaceholderCustom } from '@/components';
import { t } from '@/i18n';
import type { Product } from '@/types/product';
import { RailSection } from '../common/RailSection';

export function PeopleAlsoBuyProduct({ data }: { data: Product[] | null }) {
  if (!data?.length) return null;
  return (
    <RailSection title={t('PEOPLE_ALSO_BUY')}>
      <ProductCardRail products={data} isPeopleAlsoBuy />
    </RailSection>
  );
}

export function TrendingProductList({ data, loading }: { data: Product[] | null; loading: boolean }) {
  if (loading) return <SkeletonPlaceholderCustom type="horizontalProductList" />;
  if (!data) return null;
  return (
    <RailSection title={t('Trending Now')}>
      <ProductCardRail products={data} isProductTrending />
    </RailSection>
  );
}
