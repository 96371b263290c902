import { observer } from 'mobx-react-lite';
import { Block, InOrder, NoteBanner, VStack } from '@/components';
import { hasEGift } from '@/components/bag/cartRules';
import { hasEnded } from '@/stores/core/request';
import { useStores } from '@/stores/useStores';
import { CustomSpacing } from '@/theme';
import type { Cart, FreeProduct } from '@/types/cart';
import { coverOf } from '@/utils/products';
import { FreeProductItem } from '../lines/FreeProductItem';
import type { ChangeBag } from '../lines/types';
import { GiftList } from './GiftList';
import { MyWishlistList } from './MyWishlistList';
import { SpecialProductList } from './SpecialProductList';

interface BagOffersProps {
  cart: Cart;
  hasSelected: boolean;
  highlightGWP: boolean;
  onPick: ChangeBag;
}

const NotesGlowtradeBagSection = () => (
  <VStack horizontal={CustomSpacing(16)}>
    <NoteBanner>Pembelian produk dari Beauty Trovia tidak dapat digabung dengan produk lainnya.</NoteBanner>
  </VStack>
);

const FreeProductList = ({ data = [] }: { data?: FreeProduct[] }) =>
  data.map(({ _id, product, brand, name, quantity }) => (
    <FreeProductItem
      key={_id}
      image={coverOf(product?.images)?.url}
      brandName={brand?.name}
      name={name}
      quantity={quantity}
    />
  ));

/** Everything under the lines. */
export const BagOffers = observer(({ cart, hasSelected, highlightGWP, onPick }: BagOffersProps) => {
  const { bagOffers } = useStores().shopStore;
  const isTrovia = Boolean(cart.is_beauty_trovia);
  const hasOffers = hasSelected && !hasEGift(cart);
  const { getGiftWithPurchaseResponse: gifts, getSpecialPriceProductResponse: specialPrices } = bagOffers;
  // They are asked for a moment after the bag has come, and an earlier visit may have left some.
  const areGiftsKnown = !bagOffers.getGiftWithPurchaseLoading && hasEnded(bagOffers, 'getGiftWithPurchase');
  const areSpecialPricesKnown =
    !bagOffers.getSpecialPriceProductLoading && hasEnded(bagOffers, 'getSpecialPriceProduct');

  return (
    <>
      {isTrovia && <NotesGlowtradeBagSection />}
      {hasSelected && <FreeProductList data={cart.free_products} />}
      {!isTrovia && (
        // Offers come with the first selected line. The wishlist then waits for them, too.
        <InOrder key={String(hasOffers)}>
          <GiftList
            data={(hasOffers && gifts) || []}
            isKnown={!hasOffers || areGiftsKnown}
            highlightGWP={highlightGWP}
            onPick={onPick}
          />
          <Block isKnown={!hasOffers || areSpecialPricesKnown}>
            {hasOffers && <SpecialProductList data={specialPrices ?? []} />}
          </Block>
          <MyWishlistList />
        </InOrder>
      )}
    </>
  );
});
