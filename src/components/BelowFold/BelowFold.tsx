import { type ReactNode, useDeferredValue } from 'react';
import { useHasHeld } from '@/hooks/useHasHeld';

interface BelowFoldProps {
  /** The top has its final height, so that it will not push down what stands below. */
  isTopKnown?: boolean;
  children: ReactNode;
}

/** Mounts its children in a render of their own, which waits for the top of the page and gives way to touches. */
export const BelowFold = ({ isTopKnown = true, children }: BelowFoldProps) =>
  useDeferredValue(useHasHeld(isTopKnown), false) ? children : null;
