import { useEffect, useState } from 'react';
import { useWhileMissing } from '@/hooks/useWhileMissing';
import { readPosition } from '@/platform/geolocation';
import { useStores } from '@/stores/useStores';
import type { Coordinates } from '@/types/offlineStore';
import { showFailure } from '@/utils/toast';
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

  // A new load drops the answer. If it fails, the stores that were on show come back.
  const answer = list.getStoreLocationPositionResponse;
  const [held, hold] = useState(answer);
  if (answer && answer !== held) hold(answer);

  async function load(wanted: Coordinates) {
    const outcome = await list.getStoreLocationPositionData(wanted);
    if (outcome.status === 'rejected') showFailure(outcome.failure);
  }

  return {
    stores: (list.getStoreLocationPositionError ? held : answer) ?? [],
    isLoading: list.getStoreLocationPositionLoading,
    async refresh() {
      const reading = await readPosition();
      if (reading.status === 'found') void load(reading.position);
      return reading.status;
    },
  };
}
