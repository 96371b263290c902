import { type ReactNode, useDeferredValue, useState } from 'react';

interface BelowFoldProps {
  /** While the page opens: the top has its height, so what stands below will not be pushed down. */
  isTopKnown?: boolean;
  children: ReactNode;
}

/** Mounts its children in a render of their own, which waits for the top of the page and gives way to touches. */
export function BelowFold({ isTopKnown = true, children }: BelowFoldProps) {
  const [isDue, setDue] = useState(isTopKnown);
  if (isTopKnown && !isDue) setDue(true);
  return useDeferredValue(isDue, false) ? children : null;
}
