import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { OPENING_SECTIONS } from '@/stores/shop/home/homeSections';
import { useStores } from '@/stores/useStores';
import { dimensions } from '@/theme';

const LOOK_AHEAD = dimensions.screenHeight * 1.2;
const SCROLL_STEP = 100;

// Time for a new section to take its room, before it is judged whether the page needs another.
const SETTLE_MS = 150;

/** Reveals the home's sections, a type at a time, as the end of those on show comes near. */
export function useRevealedSections() {
  const { homeCampaign } = useStores().shopStore;
  const [types, setTypes] = useState(() => OPENING_SECTIONS.map(({ type }) => type));
  const [height, setHeight] = useState(0);
  const [reached, setReached] = useState(0);

  const all = homeCampaign.lazyComponentData ?? OPENING_SECTIONS;
  const next = all.find(({ type }) => !types.includes(type))?.type;
  const isNearEnd = height > 0 && reached + LOOK_AHEAD >= height;

  useEffect(() => {
    if (!next || !isNearEnd) return;
    const timer = setTimeout(() => setTypes((shown) => [...shown, next]), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [next, isNearEnd]);

  return {
    sections: all
      .map((section, index) => ({ key: `${section.type}-${index + 1}`, section }))
      .filter(({ section }) => types.includes(section.type)),
    showsProducts: types.includes('homepage-all-product'),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
    onOffset(offset: number) {
      if (next) setReached((farthest) => Math.max(farthest, Math.ceil(offset / SCROLL_STEP) * SCROLL_STEP));
    },
  };
}
