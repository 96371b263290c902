import { useEffect, useState } from 'react';
import { useStores } from '@/stores/useStores';
import type { GeocodingResult } from '@/types/maps';
import type { Coordinates } from '@/types/offlineStore';

/** What lies under the marker. There is a `result` only while it is that of the map's present centre. */
export function useMapCentre(start?: Coordinates | null) {
  const { pinPoint } = useStores().checkoutStore;
  const [moved, setMoved] = useState<Coordinates>();
  const [answer, setAnswer] = useState<Coordinates & { result?: GeocodingResult }>();
  const { latitude, longitude } = moved ?? start ?? {};

  useEffect(() => {
    if (latitude === undefined || longitude === undefined) return;
    void pinPoint.getAddressFromCoordinates({ latitude, longitude }).then((outcome) => {
      if (outcome.status === 'ignored') return;
      setAnswer({ latitude, longitude, result: outcome.status === 'fulfilled' ? outcome.data : undefined });
    });
  }, [pinPoint, latitude, longitude]);

  useEffect(() => () => pinPoint.setMapDragging(false), [pinPoint]);

  const isCurrent = answer?.latitude === latitude && answer?.longitude === longitude;
  return {
    result: isCurrent ? answer?.result : undefined,
    isLoading: start === undefined || !isCurrent,
    isDragging: pinPoint.isDragMap,
    onMove: () => pinPoint.setMapDragging(true),
    onMoveEnd(centre: Coordinates) {
      pinPoint.setMapDragging(false);
      setMoved(centre);
    },
  };
}
