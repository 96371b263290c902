import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { ProductCardRail, SkeletonPlaceholderCustom, VStack } from '@/components';
import { Above, Block, InOrder, useBelow } from '@/components/InOrder/InOrder';
import { t } from '@/i18n';
import type { ProductExtras } from '@/stores/shop/product/ProductExtras';
import { CustomSpacing } from '@/theme';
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

function TrendingProductList({ data }: { data: Product[] | null }) {
  if (!data) return null;
  return (
    <RailSection title={t('Trending Now')}>
      <ProductCardRail products={data} isProductTrending />
    </RailSection>
  );
}

/** The page's last rails, which are asked for near its end. What stands below waits for them. */
export const LastRails = observer(({ extras, children }: PropsWithChildren<{ extras: ProductExtras }>) => {
  const { isWaiting, hold } = useBelow();
  const alsoBought = extras.getPeopleAlsoBuyProductResponse;
  const trending = extras.getTrendingCatalogProductResponse;

  return (
    <>
      <Above value={hold}>
        <InOrder>
          <Block isKnown={(alsoBought ?? extras.getPeopleAlsoBuyProductError) !== null}>
            <PeopleAlsoBuyProduct data={alsoBought} />
          </Block>
          <Block isKnown={(trending ?? extras.getTrendingCatalogProductError) !== null}>
            <TrendingProductList data={trending} />
          </Block>
        </InOrder>
      </Above>
      {isWaiting ? (
        <VStack gap={CustomSpacing(24)} bottom={CustomSpacing(24)}>
          <SkeletonPlaceholderCustom type="horizontalProductList" />
          <SkeletonPlaceholderCustom type="horizontalProductList" />
        </VStack>
      ) : (
        children
      )}
    </>
  );
});
