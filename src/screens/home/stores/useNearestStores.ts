import { useEffect } from 'react';
import { useWhileMissing } from '@/hooks/useWhileMissing';
import { readPosition } from '@/platform/geolocation';
import { useStores } from '@/stores/useStores';
import type { HomeLocation } from '../frame/useHomeLocation';

export function useNearestStores(position: HomeLocation['position']) {
  const { availableStoreList: list } = useStores();

  // Only a new position loads. A refresh clears the answer too, and must not bring the old position back.
  useEffect(() => {
    if (position && !list.getStoreLocationPositionResponse && !list.getStoreLocationPositionLoading)
      void list.getStoreLocationPositionData(position);
  }, [position, list]);

  useWhileMissing(
    !list.getStoreLocationPositionError,
    () => position && list.getStoreLocationPositionData(position),
  );

  return {
    stores: list.getStoreLocationPositionResponse ?? [],
    isLoading: list.getStoreLocationPositionLoading,
    async refresh() {
      const reading = await readPosition();
      if (reading.status === 'found') void list.getStoreLocationPositionData(reading.position);
      return reading.status;
    },
  };
}
