import { useEffect, useState } from 'react';
import type { Coordinates } from '@/types/offlineStore';
import { locateUser } from '@/utils/permissions';

/** Reads the position once, asking for the permission if need be. A refusal or a failure leaves none. */
export function useDevicePosition() {
  const [reading, setReading] = useState<{ isLocating: boolean; position?: Coordinates }>({
    isLocating: true,
  });

  useEffect(() => {
    void locateUser().then((found) =>
      setReading({ isLocating: false, position: found.status === 'found' ? found.position : undefined }),
    );
  }, []);

  return reading;
}
