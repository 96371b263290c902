import { useEffect, useRef, useState } from 'react';
import {
  type LayoutRectangle,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Colors, CustomSpacing, dimensions, Layout } from '@/theme';
import { Text } from '../Text/Text';

export interface TabRoute<Key extends string = string> {
  key: Key;
  title: string;
}

interface TabStripProps {
  routes: TabRoute[];
  index: number;
  scrollable: boolean;
  tabStyle?: StyleProp<ViewStyle>;
  onPress: (index: number) => void;
}

export function TabStrip({ routes, index, scrollable, tabStyle, onPress }: TabStripProps) {
  const strip = useRef<ScrollView>(null);
  const [layouts, setLayouts] = useState<Record<number, LayoutRectangle>>({});
  const active = layouts[index];

  useEffect(() => {
    if (active && scrollable)
      strip.current?.scrollTo({ x: active.x - (dimensions.screenWidth - active.width) / 2 });
  }, [active, scrollable]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      role="tablist"
      keyboardShouldPersistTaps="handled"
      scrollEnabled={scrollable}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={!scrollable && Layout.flex}
    >
      {routes.map(({ key, title }, position) => (
        <Pressable
          key={key}
          role="tab"
          aria-selected={position === index}
          style={[styles.tab, !scrollable && Layout.flex, tabStyle]}
          onLayout={({ nativeEvent: { layout } }) =>
            setLayouts((known) => ({ ...known, [position]: layout }))
          }
          onPress={() => onPress(position)}
        >
          <Text type="textBaseBold" style={[styles.label, position === index && styles.activeLabel]}>
            {title}
          </Text>
        </Pressable>
      ))}
      {active && (
        <Animated.View style={[styles.indicator, motion.slide, { left: active.x, width: active.width }]} />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexGrow: 0,
    flexShrink: 0,
    borderBottomWidth: 1,
    borderBottomColor: Colors.NEUTRAL_300,
    backgroundColor: Colors.WHITE,
  },
  tab: {
    minHeight: CustomSpacing(48),
    paddingHorizontal: CustomSpacing(10),
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { letterSpacing: 1, textTransform: 'capitalize', textAlign: 'center', color: Colors.NEUTRAL_500 },
  activeLabel: { color: Colors.BLACK },
  indicator: { position: 'absolute', bottom: 0, height: 2, backgroundColor: Colors.BUTTON_RED },
});

const motion = css.create({
  slide: { transitionProperty: ['left', 'width'], transitionDuration: 200 },
});
