import { useEffect, useRef, useState } from 'react';
import { useStableCallback } from '@/hooks/useStableCallback';
import { readPosition } from '@/platform/geolocation';
import { links } from '@/platform/links';
import { useStores } from '@/stores/useStores';
import { isAnyAllowed, locateUser, requestPermissionLocation, type Whereabouts } from '@/utils/permissions';
import { useSheet } from '../BaseModal/useSheet';

export function useScanLocation(isFocused: boolean) {
  const { availableStoreList: stores } = useStores();
  const sheet = useSheet();
  const [obstacle, setObstacle] = useState<'refused' | 'serviceOff'>('refused');
  const isServiceOff = useRef(false);
  const isShowing = useRef(false);

  // The scanner ignores every code while the pop-up flag is set, so each way out has to pass here.
  const close = useStableCallback(() => {
    sheet.close();
    stores.setLocationPopupVisibility(false);
  });

  const take = useStableCallback((reading: Whereabouts) => {
    if (!isShowing.current || reading.status === 'failed') return;
    if (reading.status === 'found') {
      isServiceOff.current = false;
      if (!stores.storesNearMeData || !stores.currentStore)
        void stores.getStoresNearMe(reading.position, true);
      return;
    }
    // A switched-off service is pointed out once, not at every return to the tab.
    if (reading.status === 'serviceOff' && isServiceOff.current) return;
    isServiceOff.current = reading.status === 'serviceOff';
    setObstacle(reading.status);
    sheet.present();
    stores.setLocationPopupVisibility(true);
  });

  useEffect(() => {
    if (!isFocused) return;
    isShowing.current = true;
    void locateUser('opening').then(take);
    return () => {
      isShowing.current = false;
      close();
    };
  }, [isFocused, take, close]);

  async function resolve() {
    if (obstacle === 'serviceOff') return links.openLocationSettings().catch(() => undefined);
    const permission = await requestPermissionLocation('tap');
    close();
    if (isAnyAllowed(permission)) take(await readPosition());
  }

  return { sheetRef: sheet.ref, obstacle, resolve, close };
}
