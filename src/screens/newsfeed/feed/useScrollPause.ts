import { useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';

const isAndroid = Platform.OS === 'android';
const SETTLE_MS = isAndroid ? 300 : 500;

/** True from the start of a drag until shortly after its end. */
export function useScrollPause() {
  const [isScrolling, setScrolling] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function handleScrollBegin() {
    clearTimeout(timer.current);
    setScrolling(true);
  }

  function handleScrollEnd() {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setScrolling(false), SETTLE_MS);
  }

  return {
    isScrolling,
    scrollHandlers: {
      onScrollBeginDrag: handleScrollBegin,
      onScrollEndDrag: handleScrollEnd,
      onMomentumScrollEnd: isAndroid ? handleScrollEnd : undefined,
    },
  };
}
