import { observer } from 'mobx-react-lite';
import { VStack } from '@/components';
import { hasEGift } from '@/components/bag/cartRules';
import { NoteBanner } from '@/components/bag/NoteBanner';
import { Block, InOrder } from '@/components/InOrder/InOrder';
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

  return (
    <>
      {hasSelected && isTrovia && <NotesGlowtradeBagSection />}
      {hasSelected && <FreeProductList data={cart.free_products} />}
      {!isTrovia && (
        <InOrder>
          <GiftList
            data={(hasOffers && bagOffers.getGiftWithPurchaseResponse) || []}
            isKnown={!hasOffers || !bagOffers.getGiftWithPurchaseLoading}
            highlightGWP={highlightGWP}
            onPick={onPick}
          />
          <Block isKnown={!hasOffers || !bagOffers.getSpecialPriceProductLoading}>
            {hasOffers && <SpecialProductList data={bagOffers.getSpecialPriceProductResponse ?? []} />}
          </Block>
          <MyWishlistList />
        </InOrder>
      )}
    </>
  );
});
