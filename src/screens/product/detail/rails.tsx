import { observer } from 'mobx-react-lite';
import { Above, Block, InOrder, ProductCardRail, SkeletonPlaceholderCustom } from '@/components';
import { t } from '@/i18n';
import { hasEnded } from '@/stores/core/request';
import type { ProductExtras } from '@/stores/shop/product/ProductExtras';
import type { Product } from '@/types/product';
import { RailSection } from '../common/RailSection';

function PeopleAlsoBuyProduct({ data }: { data: Product[] | null }) {
  if (!data?.length) return null;
  return (
    <RailSection title={t('PEOPLE_ALSO_BUY')}>
      <ProductCardRail products={data} isPeopleAlsoBuy />
    </RailSection>
  );
}

function TrendingProductList({ data, loading }: { data: Product[] | null; loading: boolean }) {
  if (loading) return <SkeletonPlaceholderCustom type="horizontalProductList" />;
  if (!data) return null;
  return (
    <RailSection title={t('Trending Now')}>
      <ProductCardRail products={data} isProductTrending />
    </RailSection>
  );
}

/** Asked for near the page's end, so they stand below all that is there by then, with a spinner of their own. */
export const LastRails = observer(({ extras }: { extras: ProductExtras }) => {
  const alsoBought = extras.getPeopleAlsoBuyProductResponse;
  return (
    <Above value={null}>
      <InOrder>
        <Block isKnown={hasEnded(extras, 'getPeopleAlsoBuyProduct')}>
          <PeopleAlsoBuyProduct data={alsoBought} />
        </Block>
        <TrendingProductList
          data={extras.getTrendingCatalogProductResponse}
          loading={extras.getTrendingCatalogProductLoading}
        />
      </InOrder>
    </Above>
  );
});
