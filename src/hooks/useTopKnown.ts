import { useEffect, useState } from 'react';
import { usePause } from './usePause';

const LONGEST_MS = 5000;

/**
 * Tells when the rest of a page can show without being pushed down: once what stands above it is known. A later reload
 * takes nothing away. A top that does not answer keeps nobody from the page for longer than a few seconds.
 */
export function useTopKnown(isKnown: boolean) {
  const [wasKnown, setWasKnown] = useState(isKnown);
  const patience = usePause(LONGEST_MS);
  useEffect(() => {
    if (wasKnown) patience.cancel();
    else patience.start(() => setWasKnown(true));
  }, [patience, wasKnown]);
  if (isKnown && !wasKnown) setWasKnown(true);
  return wasKnown;
}
