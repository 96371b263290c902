import { useEffect, useState } from 'react';
import { useStableCallback } from '@/hooks/useStableCallback';
import { useStores } from '@/stores/useStores';
import type { Coordinates } from '@/types/offlineStore';
import { locateUser } from '@/utils/permissions';

type PositionStatus = 'locating' | Awaited<ReturnType<typeof locateUser>>['status'];

/** Locates the user as soon as it mounts, and fetches the cart's pickup stores around that position. */
export function usePickupPosition() {
  const { authStore, shopStore } = useStores();
  const { bag, pickupStores } = shopStore;
  const [status, setStatus] = useState<PositionStatus>('locating');
  const [position, setPosition] = useState<Coordinates | null>(null);

  const locate = useStableCallback(async (openSettings: boolean) => {
    setStatus('locating');
    const reading = await locateUser(openSettings);
    setStatus(reading.status);
    if (reading.status !== 'found') return setPosition(null);
    authStore.saveGlobalLatLong(reading.position);
    setPosition({ ...reading.position });
  });
  useEffect(() => void locate(false), [locate]);

  const { selectedLines: lines } = bag;
  const { authenticated } = authStore;
  useEffect(() => {
    if (position && lines && authenticated) void pickupStores.getCartStoresData(position);
  }, [position, lines, authenticated, pickupStores]);

  return { status, askAgain: () => void locate(true) };
}
