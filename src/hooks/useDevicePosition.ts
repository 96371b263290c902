import { useEffect, useMemo, useState } from 'react';
import { useStores } from '@/stores/useStores';
import { getDistanceFromLatLonInKm } from '@/utils/distance';
import { locateUser, type Occasion, type Whereabouts } from '@/utils/permissions';
import { useReturnToApp } from './useReturnToApp';
import { useStableCallback } from './useStableCallback';

export type DevicePosition = ReturnType<typeof useDevicePosition>;

/** No two readings are quite the same, even if the phone lies still. */
const SAME_PLACE_KM = 0.1;

function isNews(next: Whereabouts, last?: Whereabouts) {
  if (last?.status !== 'found') return true;
  if (next.status !== 'found') return false;
  const [from, to] = [last.position, next.position];
  return getDistanceFromLatLonInKm(from.latitude, from.longitude, to.latitude, to.longitude) > SAME_PLACE_KM;
}

/**
 * Where the user is. The page asks for the permission as it opens, or as soon as it `mayAsk`. On a return to the app it only
 * reads what is allowed by then, and keeps the position of a user who is still in the same place.
 */
export function useDevicePosition(mayAsk = true) {
  const { authStore } = useStores();
  const [answer, setAnswer] = useState<Whereabouts>();
  const [isLocating, setLocating] = useState(true);

  const locate = useStableCallback(async (occasion: Occasion) => {
    if (occasion !== 'return') setLocating(true);
    const next = await locateUser(occasion);
    setAnswer((last) => (occasion !== 'return' || isNews(next, last) ? next : last));
    setLocating(false);
    if (next.status === 'found') authStore.saveGlobalLatLong(next.position);
  });

  useEffect(() => {
    if (mayAsk) void locate('opening');
  }, [mayAsk, locate]);

  // Android's prompt sends the app away, too. What is asked for then is already on its way.
  useReturnToApp(() => !isLocating && locate('return'));

  return useMemo(
    () => ({
      /** Until the first answer, and after a tap. A phone takes some seconds. */
      isLocating,
      status: answer?.status,
      position: answer?.status === 'found' ? answer.position : undefined,
      isBlocked: answer?.status === 'refused' && answer.isBlocked,
      locate,
    }),
    [answer, isLocating, locate],
  );
}
