import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type * as Phone from './RefreshControl';
import { swallowClick } from './swallowClick';

const PULL_DISTANCE = 80;

const pointOf = (event: MouseEvent | TouchEvent) => ('touches' in event ? event.changedTouches[0] : event);

/** Calls back when a finger or the mouse drags a list down from its top and lets go. */
function watchPulls(box: HTMLElement, onArmed: (isArmed: boolean) => void, onPull: () => void) {
  const watching = new AbortController();

  function begin(start: MouseEvent | TouchEvent) {
    const from = pointOf(start);
    if (!from || box.firstElementChild?.scrollTop) return;
    const gesture = new AbortController();
    const options = { capture: true, signal: AbortSignal.any([gesture.signal, watching.signal]) };
    let isArmed = false;

    const move = (event: MouseEvent | TouchEvent) => {
      const { clientX, clientY } = pointOf(event) ?? from;
      isArmed = clientY - from.clientY > Math.max(PULL_DISTANCE, Math.abs(clientX - from.clientX));
      onArmed(isArmed);
    };
    const release = () => {
      gesture.abort();
      onArmed(false);
      if (!isArmed) return;
      swallowClick();
      onPull();
    };
    const isTouch = 'touches' in start;
    window.addEventListener(isTouch ? 'touchmove' : 'mousemove', move, options);
    window.addEventListener(isTouch ? 'touchend' : 'mouseup', release, options);
    window.addEventListener('selectstart', (selection) => selection.preventDefault(), options);
  }

  for (const type of ['mousedown', 'touchstart'] as const)
    box.addEventListener(type, begin, { passive: true, signal: watching.signal });
  return () => watching.abort();
}

export const RefreshControl: typeof Phone.RefreshControl = ({
  refreshing,
  onRefresh,
  tintColor,
  children,
}) => {
  const box = useRef<View>(null);
  const [isArmed, setIsArmed] = useState(false);
  const refresh = useEffectEvent(() => refreshing || onRefresh?.());

  useEffect(() => {
    if (box.current instanceof HTMLElement) return watchPulls(box.current, setIsArmed, () => refresh());
  }, []);

  return (
    <View ref={box} style={styles.box}>
      {children}
      {(refreshing || isArmed) && (
        <ActivityIndicator aria-label="Refreshing" color={tintColor} style={styles.spinner} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { flex: 1 },
  spinner: {
    position: 'absolute',
    top: 16,
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: 'white',
    boxShadow: '0 1px 4px #0004',
  },
});
