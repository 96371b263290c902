import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { branchEventInitiatePurchase } from '@/analytics/branchEvents/purchase';
import { facebookInitiateCheckout } from '@/analytics/facebookEvents/purchase';
import { useStableCallback } from '@/hooks/useStableCallback';
import { afterInteractions } from '@/platform/afterInteractions';
import { useStores } from '@/stores/useStores';
import type { ScreenProps } from '@/types/navigation';
import { isPickup } from './orderRules';
import type { CheckoutOrder } from './useOrderDraft';

/** Opens and leaves the page. Tells whether it is still opening. */
export function useCheckoutLifecycle(
  { navigation, route }: ScreenProps<'CheckoutStepOneScreen'>,
  { draft, dropFreeShipping }: CheckoutOrder,
) {
  const { shopStore, checkoutStore } = useStores();
  const { extraBags, payment } = checkoutStore;
  const [isOpening, setOpening] = useState(true);
  const isFocused = useIsFocused();
  const hasLines = Boolean(draft.cart.products?.length);

  const open = useStableCallback(async () => {
    if (isPickup(draft) && draft.cart.applied_voucher_free_shipping) await dropFreeShipping();
    const cart = shopStore.bag.getCartResponse;
    if (cart) {
      branchEventInitiatePurchase(cart, route.params?.shipping ?? draft.shipping);
      facebookInitiateCheckout(cart);
    }
    setOpening(false);
  });

  useEffect(() => {
    void extraBags.getExtraBagData();
    return afterInteractions(() => void open());
  }, [extraBags, open]);

  // The choice can hold a typed card's number and CVV.
  useEffect(() => payment.forgetChoice, [payment]);

  useEffect(() => {
    if (isFocused && !hasLines && navigation.canGoBack()) navigation.goBack();
  }, [isFocused, hasLines, navigation]);

  return isOpening;
}
