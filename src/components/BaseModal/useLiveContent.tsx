import { type ReactNode, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { Layout } from '@/theme';

interface Shown {
  content: ReactNode;
  isLeaving?: boolean;
}

function createSlot(first: ReactNode) {
  let shown: Shown = { content: first };
  let notify: (() => void) | undefined;

  function set(next: Shown) {
    shown = next;
    notify?.();
  }

  return {
    get: () => shown,
    set,
    leave: () => set({ ...shown, isLeaving: true }),
    subscribe(listener: () => void) {
      notify = listener;
      return () => {
        notify = undefined;
      };
    },
  };
}

function Outlet({ slot }: { slot: ReturnType<typeof createSlot> }) {
  const { content, isLeaving } = useSyncExternalStore(slot.subscribe, slot.get);
  return (
    <View role="dialog" aria-modal style={[Layout.flex, isLeaving && styles.leaving]}>
      {content}
    </View>
  );
}

/**
 * A panel that shows `content` in the same frame as its owner renders it. The library's portal delivers
 * a frame late, in which a controlled input is reset to its old value and loses what was typed.
 * Once `isLeaving` or unmounted, it keeps what it shows, and a second tap on a button does nothing.
 */
export function useLiveContent(content: ReactNode, isLeaving: boolean) {
  const [slot] = useState(() => createSlot(content));
  useLayoutEffect(() => {
    if (isLeaving) slot.leave();
    else slot.set({ content });
  });
  useLayoutEffect(() => slot.leave, [slot]);
  return <Outlet slot={slot} />;
}

const styles = StyleSheet.create({ leaving: { pointerEvents: 'box-only' } });
