import { useEffect } from 'react';
import { useDevicePosition } from '@/hooks/useDevicePosition';
import { useStores } from '@/stores/useStores';

/** Locates the user as soon as it mounts, and fetches the cart's pickup stores around that position. */
export function usePickupPosition() {
  const { authStore, shopStore } = useStores();
  const { bag, pickupStores } = shopStore;
  const location = useDevicePosition();

  const { position } = location;
  const { selectedLines: lines } = bag;
  const { authenticated } = authStore;
  useEffect(() => {
    if (position && lines && authenticated) void pickupStores.getCartStoresData(position);
  }, [position, lines, authenticated, pickupStores]);

  return location;
}
