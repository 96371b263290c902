import { type ReactNode, useDeferredValue } from 'react';

/** Mounts its children in a render of their own, which waits for the top of the page and gives way to touches. */
export const BelowFold = ({ children }: { children: ReactNode }) =>
  useDeferredValue(true, false) ? children : null;
