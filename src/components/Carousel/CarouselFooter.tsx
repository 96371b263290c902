import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Layout } from '@/theme';

interface CarouselFooterProps {
  entries: ReactNode[];
  /** The entry to keep in view. */
  activeIndex: number;
}

export function CarouselFooter({ entries, activeIndex }: CarouselFooterProps) {
  const strip = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const entryWidth = width / entries.length;

  // The entry before the active one stays in view, so that there is a way back.
  useEffect(() => {
    strip.current?.scrollTo({ x: Math.max(0, activeIndex - 1) * entryWidth });
  }, [activeIndex, entryWidth]);

  return (
    <ScrollView ref={strip} horizontal role="tablist" showsHorizontalScrollIndicator={false}>
      <View style={Layout.flexRow} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {[...entries.entries()].map(([position, entry]) => (
          <View key={position}>{entry}</View>
        ))}
      </View>
    </ScrollView>
  );
}
