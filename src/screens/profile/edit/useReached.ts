import { useState } from 'react';

/** True from the first time that `condition` is. */
export function useReached(condition: boolean) {
  const [wasReached, setReached] = useState(condition);
  if (condition && !wasReached) setReached(true);
  return condition || wasReached;
}
