import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useStores } from '@/stores/useStores';
import type { ScreenProps } from '@/types/navigation';
import { checkPermissionLocation, requestPermissionLocation } from '@/utils/permissions';
import { showSuccessToast } from '@/utils/toast';
import { useCartRefresh } from '../useCartRefresh';
import type { AddressForm } from './useAddressDraft';

/** The ways out of the address form. */
export function useAddressActions(
  { navigation, route }: ScreenProps<'AddNewAddressScreen'>,
  { saved, body, isRegionChanged }: AddressForm,
) {
  const { profileStore, checkoutStore, reviewStore } = useStores();
  const { addresses } = profileStore;
  const { isCheckout, isFromShopScreen, isFromBagScreen, addressList } = route.params ?? {};
  const refreshCart = useCartRefresh();
  const [isSaving, setSaving] = useState(false);
  const offersMainMark = Boolean(addressList?.[0]?.address?.length);

  async function leave() {
    const isForCart = isFromBagScreen || isFromShopScreen || isCheckout;
    if (isForCart) {
      await reviewStore.account.getUsersAccounts();
      await refreshCart();
    }
    if (!navigation.isFocused()) return;
    if (isFromBagScreen) navigation.replace('CheckoutStepOneScreen');
    else
      navigation.navigate(
        'ShippingAddressScreen',
        isForCart ? { source: 'CheckoutStepOneScreen' } : undefined,
      );
  }

  async function onSubmitForm() {
    if (!body || isSaving) return;
    Keyboard.dismiss();
    setSaving(true);
    const params = { ...body, is_default: offersMainMark ? body.is_default : true };
    const { status } = await (saved
      ? addresses.updateAddressData({ id: saved._id, params })
      : addresses.AddNewAddressData({ params }));
    if (status === 'fulfilled') {
      showSuccessToast(saved ? 'Alamat kamu berhasil diedit' : 'Alamat kamu berhasil disimpan');
      await leave();
    }
    setSaving(false);
  }

  async function openPinPoint() {
    if (!saved) return;
    if (!(await checkPermissionLocation()) && (await requestPermissionLocation('tap')).isHasBlockedPermission)
      return;
    if (!navigation.isFocused()) return;
    checkoutStore.pinPoint.resetAddressSuggestions();
    navigation.navigate('PinPointScreen', {
      addressId: saved._id,
      ...(isRegionChanged && { isAddressChanged: true, addressData: body }),
    });
  }

  return { isSaving: isSaving || addresses.isSaving, offersMainMark, onSubmitForm, openPinPoint };
}
