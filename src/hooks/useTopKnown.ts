import { useEffect, useState } from 'react';
import { usePause } from './usePause';

/** How long a page waits for an answer before it shows the rest. On a slow line one takes six or seven seconds. */
export const LONGEST_WAIT_MS = 8000;

/**
 * Tells when the rest of a page can show without being pushed down: once what stands above it is known, or has kept the
 * user for too long. A later reload hides nothing.
 */
export function useTopKnown(isKnown: boolean) {
  const [wasKnown, setWasKnown] = useState(isKnown);
  const patience = usePause(LONGEST_WAIT_MS);
  useEffect(() => {
    if (wasKnown) patience.cancel();
    else patience.start(() => setWasKnown(true));
  }, [patience, wasKnown]);
  if (isKnown && !wasKnown) setWasKnown(true);
  return wasKnown;
}
