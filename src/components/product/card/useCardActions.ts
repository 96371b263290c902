import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { insiderClickRecomendation } from '@/analytics/insiderTracking/recommendations';
import { useSignInGate } from '@/hooks/useSignInGate';
import { useStores } from '@/stores/useStores';
import type { StackNavigation } from '@/types/navigation';
import { hasSeveralVariants, isAvailable } from '@/utils/products';
import { isVietnam } from '@/utils/session';
import { useAddToBag } from '../../addToBag/useAddToBag';
import { openProduct } from '../../search/openProduct';
import { referrerOf } from './tileState';
import type { ProductCardProps } from './types';

const EGIFT_CONFLICT_TEXT =
  'Pembelian e-gift Card tidak dapat digabung dengan produk lainnya di Tavrine. Jika di dalam shopping bag terdapat produk lainnya akan terhapus otomatis, serta pastikan Anda telah membaca syarat dan ketentuan yang berlaku.';

export function useCardActions(props: ProductCardProps) {
  const { data, isReview = true, source, isFeaturedProduct } = props;
  const { shopStore, reviewStore } = useStores();
  const navigation = useNavigation<StackNavigation>();
  const whenSignedIn = useSignInGate();
  const bag = useAddToBag();
  const confirmedEGift = useRef<string>(undefined);
  const available = isAvailable(data, props.isFlashSale);
  const isUnreviewed = data.review_stats?.total_reviews === 0;

  const addProductToCart = () =>
    bag.add(data, {
      source,
      isFeaturedProduct,
      track: referrerOf(props),
      onSheetClose: props.Screen === 'YourWishlist' ? undefined : props.wishlistOnPress,
    });

  function openEGift() {
    const open = () => openProduct(navigation, data);
    const hasBag = (shopStore.counters.getCounterCartResponse ?? 0) > 0;
    if (!props.isFromWishLisst || !hasBag || confirmedEGift.current === data._id) return open();

    const onConfirm = () => {
      confirmedEGift.current = data._id;
      open();
    };
    shopStore.productSheets.show({
      question: { kind: 'conflict', navigation, text: EGIFT_CONFLICT_TEXT, onConfirm },
    });
  }

  function handleAddReview() {
    const { id } = data;
    if (hasSeveralVariants(data)) return navigation.navigate('CombinationScreen', { id });
    const combination = data.combinations?.[0] ?? data.default_combination;
    reviewStore.startReview({ attributes: combination?.attributes, combination, id });
    navigation.navigate('GiveRatingScreen', { source: 'DetailProductReviewScreen', id });
  }

  function openReviews() {
    if (isUnreviewed && data.is_active_in_review !== false) whenSignedIn(handleAddReview);
    else navigation.navigate('DetailProductReviewScreen', { id: data.id, title: data.name });
  }

  function buy() {
    if (props.isFromSpecialPriceProduct) props.specialPriceProductDetail?.onAddToBag?.(data);
    else addProductToCart();
    insiderClickRecomendation(data, isVietnam());
  }

  function handleOnPress() {
    if (data.classification === 'egift') openEGift();
    else if (isReview) openReviews();
    else if (available) buy();
    else bag.notify(data);
  }

  return { available, isUnreviewed, isAdding: bag.isAdding(data), handleOnPress, addProductToCart };
}
