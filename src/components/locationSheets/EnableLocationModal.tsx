import { type RefObject, useEffect, useState } from 'react';
import { svgIcons } from '@/assets';
import { useDevicePosition } from '@/hooks/useDevicePosition';
import { links } from '@/platform/links';
import { useStores } from '@/stores/useStores';
import { OpenSheet } from '../BaseModal/OpenSheet';
import { LocationRequest } from './LocationRequest';

const TEXTS = {
  serviceOff: {
    title: 'ENABLE_LOCATION_TITLE',
    subtitle: 'ENABLE_LOCATION_SUBTITLE',
    button: 'ENABLE_LOCATION_BUTTON',
  },
  refused: {
    title: 'REJECTED_LOCATION_TITLE',
    subtitle: 'REJECTED_LOCATION_SUBTITLE',
    button: 'REJECTED_LOCATION_BUTTON',
  },
} as const;

/**
 * Finds the stores near the user for the Scan tab, and opens by itself when it cannot read the position. A service that
 * `isServiceOff` is pointed out once, not at every return to the tab.
 */
export function EnableLocationModal({ isServiceOff }: { isServiceOff: RefObject<boolean> }) {
  const { availableStoreList: stores } = useStores();
  const { isLocating, status, position, locate } = useDevicePosition();
  const [closedOver, setClosedOver] = useState<typeof status>(
    isServiceOff.current ? 'serviceOff' : undefined,
  );
  const isObstacle = status === 'refused' || status === 'serviceOff';
  const isOpen = isObstacle && !isLocating && status !== closedOver;

  useEffect(() => {
    if (position && !(stores.storesNearMeData && stores.currentStore))
      void stores.getStoresNearMe(position, true);
  }, [position, stores]);

  useEffect(() => {
    if (status && status !== 'failed') isServiceOff.current = status === 'serviceOff';
  }, [status, isServiceOff]);

  // The scanner ignores every code meanwhile.
  useEffect(() => {
    if (!isOpen) return;
    stores.setLocationPopupVisibility(true);
    return () => stores.setLocationPopupVisibility(false);
  }, [isOpen, stores]);

  if (!isOpen) return null;
  const close = () => setClosedOver(status);

  function resolve() {
    if (status === 'serviceOff') return links.openLocationSettings().catch(() => undefined);
    close();
    void locate('tap');
  }

  return (
    <OpenSheet enableDynamicSizing bottomSafeAreaHeight disablePandown topInset={60} onClose={close}>
      <LocationRequest
        picture={svgIcons.LOCATION_ACCESS}
        texts={TEXTS[status]}
        onPress={resolve}
        onClose={close}
      />
    </OpenSheet>
  );
}
