import { type ReactNode, useLayoutEffect, useState, useSyncExternalStore } from 'react';

function createSlot(first: ReactNode) {
  let content = first;
  let notify: (() => void) | undefined;
  return {
    get: () => content,
    set(next: ReactNode) {
      content = next;
      notify?.();
    },
    subscribe(listener: () => void) {
      notify = listener;
      return () => {
        notify = undefined;
      };
    },
  };
}

const Outlet = ({ slot }: { slot: ReturnType<typeof createSlot> }) =>
  useSyncExternalStore(slot.subscribe, slot.get);

/**
 * An element that shows `content` in the same frame as its owner renders it. The library's portal delivers
 * a frame late, in which a controlled input is reset to its old value and loses what was typed.
 */
export function useLiveContent(content: ReactNode, isFrozen: boolean) {
  const [slot] = useState(() => createSlot(content));
  useLayoutEffect(() => {
    if (!isFrozen) slot.set(content);
  });
  return <Outlet slot={slot} />;
}
