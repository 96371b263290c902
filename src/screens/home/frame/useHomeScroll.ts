import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useScrollEnd } from '@/hooks/useScrollEnd';

export function useHomeScroll() {
  const [isScrolled, setIsScrolled] = useState(false);
  const [isAtRest, setIsAtRest] = useState(true);
  const awaitRest = useScrollEnd(() => setIsAtRest(true));

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    setIsScrolled(nativeEvent.contentOffset.y > 0);
    setIsAtRest(false);
    awaitRest();
  }

  return { isScrolled, isAtRest, onScroll };
}
