import { observer } from 'mobx-react-lite';
import { ProductGrid } from '@/components';
import { useStores } from '@/stores/useStores';
import { bottomSpace } from '../lists/metrics';
import { Page } from '../lists/Page';
import { useOpening } from '../lists/useOpening';
import { BEST_SELLER_TILE } from './bannerRules';

/** All best sellers of the category that was chosen last. */
export const BestSellerProductMoreProduct = observer(() => {
  const { bestSellers } = useStores().shopStore;
  const isOpening = useOpening(() => bestSellers.getBestSellerProductArticleData());
  return (
    <Page isOpening={isOpening}>
      <ProductGrid pager={bestSellers.more} tile={BEST_SELLER_TILE} bottomSpace={bottomSpace()} />
    </Page>
  );
});
