import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import {
  FlashSaleBanner,
  FlashSaleSchedulle,
  FoundCount,
  ListSearchPage,
  LoadFailure,
  ProductGrid,
  type ProductGridHandle,
  useListSearch,
} from '@/components';
import { flashSaleTile } from '@/components/flashSale/flashSaleTile';
import type { LocalSearch } from '@/stores/shop/search/LocalSearch';
import { useStores } from '@/stores/useStores';
import type { FlashSale } from '@/types/flashSale';
import { chosenSlot, flashSaleStatus } from '@/utils/flashSaleStatus';
import { NoResultFound } from './NoResultFound';

export function FlashSaleSearchResult() {
  const { flashSalePage } = useStores().shopStore;
  const topics = useListSearch();
  const { localSearch } = topics;

  function initialFetch() {
    void flashSalePage.getFlashSaleBannerData();
    void localSearch.getFlashSaleSearchResult();
  }

  return (
    <ListSearchPage {...topics} screenName="FlashSaleDetailScreen" title="Flash Sale" onSearch={initialFetch}>
      <SlotResults localSearch={localSearch} />
    </ListSearchPage>
  );
}

const SlotResults = observer(({ localSearch }: { localSearch: LocalSearch }) => {
  const { flashSale, flashSalePage } = useStores().shopStore;
  const grid = useRef<ProductGridHandle>(null);
  const slots = localSearch.flashSaleSearchResult ?? [];
  const { _id: slotId, products = [] } = chosenSlot(slots, flashSale.selectedFSTime) ?? slots[0] ?? {};

  const search = () => void localSearch.getFlashSaleSearchResult();

  // The flash-sale page shares the slot, but only one that the user chose.
  function changeTab(slot: FlashSale, isCountdownOver?: boolean) {
    if (isCountdownOver) return search();
    flashSale.updateSelectedFSTime(slot);
    grid.current?.scrollToTop();
  }

  const header = (
    <>
      <FlashSaleBanner banners={flashSalePage.getFlashSaleBannerResponse} />
      {slots.some((slot) => slot.products?.length) && (
        <FlashSaleSchedulle data={slots} selectedId={slotId} onPress={changeTab} />
      )}
      {products.length > 0 && <FoundCount total={products.length} isPlural={products.length > 1} />}
    </>
  );

  return (
    <ProductGrid
      ref={grid}
      bounces={false}
      products={products}
      tile={flashSaleTile(flashSaleStatus(slots, slotId))}
      header={header}
      empty={
        localSearch.flashSaleSearchError ? (
          <LoadFailure onRetry={search} />
        ) : (
          <NoResultFound keyword={localSearch.flashSaleKeyword} />
        )
      }
    />
  );
});
