import { observer } from 'mobx-react-lite';
import { Page, ProductGrid } from '@/components';
import { useOpening } from '@/hooks/useOpening';
import { useInheritedTopic } from '@/hooks/useOwnTopic';
import { useStores } from '@/stores/useStores';
import type { ScreenProps } from '@/types/navigation';
import { bottomSpace } from '../lists/metrics';
import { BEST_SELLER_TILE } from './bannerRules';

/** All best sellers of the category that was chosen last. Without one, the not-found page takes its place. */
export const BestSellerProductMoreProduct = observer(
  ({ navigation }: ScreenProps<'BestSellerProductMoreProduct'>) => {
    const bestSellers = useInheritedTopic(useStores().shopStore, 'bestSellers');
    const isOpening = useOpening(async () => {
      if (bestSellers.openSection) await bestSellers.getBestSellerProductArticleData();
      else navigation.replace('NotFound404Screen');
    });
    return (
      <Page isOpening={isOpening}>
        <ProductGrid pager={bestSellers.more} tile={BEST_SELLER_TILE} bottomSpace={bottomSpace()} />
      </Page>
    );
  },
);
