import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** For the step bar's shadow. `scrollY` is only 0 or 1, so that scrolling does not redraw the screen. */
export function useScrolled() {
  const [scrollY, setScrollY] = useState(0);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setScrollY(nativeEvent.contentOffset.y > 0 ? 1 : 0);
  return { scrollY, scroller: { onScroll, scrollEventThrottle: 30 } };
}
