import { type ReactNode, useDeferredValue } from 'react';
import { useRoom } from '../InOrder/InOrder';

interface BelowFoldProps {
  children: ReactNode;
  /** What stands below it in an `InOrder` waits for its blocks, too. */
  isAwaited?: boolean;
}

/** Mounts its children in a render of their own, which waits for the top of the page and gives way to touches. */
export function BelowFold({ children, isAwaited = false }: BelowFoldProps) {
  const isDue = useDeferredValue(true, false);
  useRoom(isDue || !isAwaited);
  return isDue && children;
}
