import { useState } from 'react';

/** True from the first time that the condition holds: a later reload does not take away what is on show. */
export function useHasHeld(condition: boolean) {
  const [hasHeld, setHasHeld] = useState(condition);
  if (condition && !hasHeld) setHasHeld(true);
  return hasHeld;
}
