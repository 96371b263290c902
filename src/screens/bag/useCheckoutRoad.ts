import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useSheet } from '@/components';
import { useSignInGate } from '@/hooks/useSignInGate';
import { useStores } from '@/stores/useStores';
import { GENERIC_FAILURE } from '@/utils/failure';
import { showErrorToast, showFailure } from '@/utils/toast';
import { awaitsGift, mayLackGift, nextStep } from './checkoutRules';

/** From the footer's button to the checkout: sign-in, a verified phone, the gift, then the way of delivery. */
export function useCheckoutRoad({ onGiftMissing }: { onGiftMissing: () => void }) {
  const navigation = useNavigation();
  const gate = useSignInGate();
  const { authStore, shopStore, checkoutStore, reviewStore, profileStore } = useStores();
  const { bag, bagOffers, delivery, pickupStores } = shopStore;
  const deliveryChoice = useSheet();
  const [isBusy, setBusy] = useState(false);

  function leave() {
    checkoutStore.destination.setSelectedStorePickup();
    const options = delivery.getCartShippingResponse;
    const step = nextStep({
      cart: bag.getCartResponse,
      options,
      haveOptionsFailed: delivery.hasFailed,
      hasOrdered: Boolean(profileStore.own.getProfileResponse?.is_already_order),
      isItemExistInStore: pickupStores.isItemExistInStore,
    });
    if (step === 'stay') showFailure(delivery.getCartShippingError ?? { reason: 'No shipping options' });
    else if (step === 'deliveryChoice') deliveryChoice.present();
    else if (step === 'checkout')
      navigation.navigate('CheckoutStepOneScreen', { shipping: options?.regular });
    else navigation.navigate('AddNewAddressScreen', { isFromBagScreen: true });
  }

  async function whileBusy<Result>(work: Promise<Result>) {
    setBusy(true);
    const result = await work;
    setBusy(false);
    return result;
  }

  async function proceed() {
    if (bag.getCartError) {
      const reload = await whileBusy(bag.getCartData());
      if (reload.status === 'rejected') return showFailure(reload.failure);
      // What it held may have been ordered since.
      if (!bag.getCartResponse?.products?.length) return;
    }
    // An account that has not arrived says nothing about its phone.
    const account =
      reviewStore.account.getUsersAccountResponse ??
      (await whileBusy(reviewStore.account.getUsersAccounts()));
    if (!navigation.isFocused()) return;
    if (!account) return showErrorToast(GENERIC_FAILURE);
    if (!account.is_verified_phone) {
      authStore.otp.resetAccountVerifyData();
      return navigation.navigate('VerifyAccountScreen', { source: 'BagScreen', phone_no: account.phone_no });
    }
    if (mayLackGift(bag.getCartResponse)) {
      const total = { finalAmount: bag.getCartResponse?.total_amount_after_discount };
      const gifts = await whileBusy(bagOffers.giftsFor(total));
      if (!navigation.isFocused()) return;
      if (awaitsGift(bag.getCartResponse, gifts)) {
        onGiftMissing();
        return showErrorToast('Please select GWP below', { visibilityTime: 5000 });
      }
    }
    const { status } = await whileBusy(delivery.getCartShippingData());
    if (navigation.isFocused() && status !== 'ignored') leave();
  }

  const start = () =>
    gate(proceed, { tab: 'Shop', sendGoBack: true, name: 'ShopScreen', screen: 'BagScreen' });
  return { start, isBusy, deliveryChoice };
}
