import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { View } from 'react-native';
import {
  Block,
  FlashSaleBanner,
  FlashSaleSchedulle,
  LoadFailure,
  LoadingOverlay,
  ProductGrid,
  type ProductGridHandle,
} from '@/components';
import { flashSaleTile } from '@/components/flashSale/flashSaleTile';
import { hasEnded } from '@/stores/core/request';
import { useStores } from '@/stores/useStores';
import { Layout } from '@/theme';
import type { FlashSale } from '@/types/flashSale';
import { flashSaleStatus } from '@/utils/flashSaleStatus';
import { useFlashSalePage } from './useFlashSalePage';

export const FlashSaleDetailScreen = observer(() => {
  const { flashSale, flashSalePage } = useStores().shopStore;
  const { pager } = flashSalePage;
  const { isOpening, slots, slotId, choose, retry } = useFlashSalePage();
  const grid = useRef<ProductGridHandle>(null);
  // Until the chosen slot is asked for, the pager holds another one's products.
  const source = slotId && pager.query === slotId ? { pager } : { products: [] };
  const isLoading = !(slots || flashSale.pager.error);

  function handleTab(slot: FlashSale, isCountdownOver?: boolean) {
    choose(slot, isCountdownOver);
    grid.current?.scrollToTop();
  }

  return (
    <View style={Layout.flex}>
      <ProductGrid
        {...source}
        loading={isLoading || undefined}
        // Always there: a list that gets or loses it is built anew, and forgets that it has scrolled.
        onRefresh={pager.refresh}
        ref={grid}
        tile={flashSaleTile(flashSaleStatus(slots, slotId))}
        header={
          <Block isKnown={hasEnded(flashSalePage, 'getFlashSaleBanner')}>
            <FlashSaleBanner banners={flashSalePage.getFlashSaleBannerResponse} />
          </Block>
        }
        // An empty band keeps the slots' room until they are known.
        pinned={
          (slots || isLoading) && <FlashSaleSchedulle data={slots} selectedId={slotId} onPress={handleTab} />
        }
        empty={!slots && flashSale.pager.error && <LoadFailure onRetry={retry} />}
      />
      <LoadingOverlay show={isOpening} />
    </View>
  );
});
