import { useEffect, useMemo, useRef, useState } from 'react';
import { useAppLifecycle } from '@/hooks/useAppLifecycle';
import { useStableCallback } from '@/hooks/useStableCallback';
import { readPosition } from '@/platform/geolocation';
import { useStores } from '@/stores/useStores';
import type { Coordinates } from '@/types/offlineStore';
import { isAnyAllowed, type PermissionSummary, requestPermissionLocation } from '@/utils/permissions';

export interface HomeLocation {
  /** Undefined until a reading was tried, which a rejected permission prevents; null when it failed. */
  position?: Coordinates | null;
  isGpsOn: boolean;
  isRejected: boolean;
  /** Sends the user to the system settings when the permission is blocked. */
  handleRequestPermission(): Promise<void>;
  readAgain(): Promise<void>;
}

const isWorthReading = (permission: PermissionSummary) =>
  !permission.isHasRejectedPermission || isAnyAllowed(permission);

/** The user's position. Once `mayAsk`, the permission is asked for, and again at each return to the app. */
export function useHomeLocation(mayAsk: boolean): HomeLocation {
  const { authStore } = useStores();
  const isInForeground = useAppLifecycle();
  const [permission, setPermission] = useState<PermissionSummary>();
  const [position, setPosition] = useState<Coordinates | null>();
  const [isGpsOn, setIsGpsOn] = useState(false);
  const prompt = useRef({ isUp: false, hidApp: false });

  const read = useStableCallback(async (granted: PermissionSummary | undefined = permission) => {
    if (!granted || !isWorthReading(granted)) return;
    const reading = await readPosition();
    if (reading.status !== 'failed') setIsGpsOn(reading.status === 'found');
    setPosition(reading.status === 'found' ? reading.position : null);
    if (reading.status === 'found') authStore.saveGlobalLatLong(reading.position);
  });

  const ask = useStableCallback(async (openSettings: boolean) => {
    prompt.current.isUp = true;
    const answer = await requestPermissionLocation(openSettings);
    prompt.current.isUp = false;
    setPermission(answer);
    await read(answer);
  });

  useEffect(() => {
    // Android's prompt sends the app to the background; asking again on that return would never end.
    if (!isInForeground) prompt.current.hidApp = prompt.current.isUp;
    else if (mayAsk && !prompt.current.hidApp) void ask(false);
  }, [mayAsk, isInForeground, ask]);

  const isRejected = Boolean(permission?.isHasBlockedPermission || permission?.isHasRejectedPermission);
  return useMemo(
    () => ({
      position,
      isGpsOn,
      isRejected,
      handleRequestPermission: () => ask(true),
      readAgain: () => read(),
    }),
    [position, isGpsOn, isRejected, ask, read],
  );
}
