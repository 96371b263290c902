import { useEffect, useState } from 'react';
import { usePause } from './usePause';

/** For how long an answer that does not come keeps the user from the rest of a page. On a slow line one takes six or seven. */
export const LONGEST_WAIT_MS = 8000;

/**
 * Tells when the rest of a page can show without being pushed down: once what stands above it is known, or has kept the
 * user for too long. A later reload takes nothing away.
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
