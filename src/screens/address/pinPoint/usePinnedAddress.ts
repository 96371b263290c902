import { useEffect, useState } from 'react';
import { useStableCallback } from '@/hooks/useStableCallback';
import { readPosition } from '@/platform/geolocation';
import { useStores } from '@/stores/useStores';
import type { AddressBody } from '@/types/address';
import type { ScreenProps } from '@/types/navigation';
import type { Coordinates } from '@/types/offlineStore';
import { positionOf } from './pinRules';

type Params = ScreenProps<'PinPointScreen'>['route']['params'];

export async function getCurrentPosition() {
  const reading = await readPosition();
  if (reading.status === 'found') return reading.position;
  console.log('maperror', reading);
  return null;
}

/** The address to pin, and where its map opens: undefined while that is looked up, null when nothing tells. */
export function usePinnedAddress({ addressId, isAddressChanged, addressData }: Params) {
  const { profileStore, checkoutStore } = useStores();
  const { addresses } = profileStore;
  const { pinPoint } = checkoutStore;
  const [start, setStart] = useState<Coordinates | null>();

  const currentAddress = (): AddressBody | undefined =>
    isAddressChanged ? addressData : addresses.list.find(({ _id }) => _id === addressId);

  async function findStart() {
    const chosenPlace = pinPoint.temporaryAddressPinPoint;
    await addresses.getAllAddressData();
    if (chosenPlace) return positionOf(chosenPlace);

    const address = currentAddress();
    if (!address) return getCurrentPosition();
    const pin = address.address_from_map;
    if (address.lat_long && pin) return { latitude: pin.latitude, longitude: pin.longtitude };

    const search = await pinPoint.getAddressSuggestions(
      [address.district, address.city, address.province].map(({ name }) => name).join(', '),
    );
    const place = search.status === 'fulfilled' ? search.data[0] : undefined;
    return place ? positionOf(place) : getCurrentPosition();
  }

  const load = useStableCallback(() => {
    setStart(undefined);
    void findStart().then(setStart);
  });
  useEffect(load, [load]);

  const data = currentAddress();
  return {
    data,
    start,
    /** Given when the address could not be read, without which no pin can be saved. */
    retry: !data && addresses.getAllAddressDetailsError ? load : undefined,
  };
}
