import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ConcealableView } from '@/platform/ConcealableView';
import { dimensions, Layout } from '@/theme';
import { type TabRoute, TabStrip } from './TabStrip';

interface TabBarProps<Key extends string> {
  /** Read at the first render only, like `initialRoute`; only their titles may change. */
  tabs: readonly TabRoute<Key>[];
  initialRoute?: Key;
  /** Whether a swipe switches pages. */
  scrollEnabled?: boolean;
  /** Whether the strip scrolls, with tabs at their own width. */
  tabScrollEnabled?: boolean;
  onTabSelected?: (key: Key) => void;
  renderScene: (scene: { route: TabRoute<Key> }) => ReactNode;
  tabStyle?: StyleProp<ViewStyle>;
}

const PAGE_WIDTH = dimensions.screenWidth;

/** Pages side by side under a tab strip. It fills its parent. */
export function TabBar<Key extends string>({
  tabs,
  initialRoute,
  scrollEnabled = true,
  tabScrollEnabled = false,
  onTabSelected,
  renderScene,
  tabStyle,
}: TabBarProps<Key>) {
  const [firstTabs] = useState(tabs);
  const routes = firstTabs.map(({ key, title }) => ({
    key,
    title: tabs.find((tab) => tab.key === key)?.title ?? title,
  }));
  const [index, setIndex] = useState(() =>
    Math.max(
      0,
      routes.findIndex(({ key }) => key === initialRoute),
    ),
  );
  const pager = useRef<ScrollView>(null);

  function press(position: number) {
    const route = routes[position];
    if (route) onTabSelected?.(route.key);
    setIndex(position);
    // Sliding past the pages in between would select each of them on the way.
    pager.current?.scrollTo({ x: position * PAGE_WIDTH, animated: false });
  }

  return (
    <View style={Layout.flex}>
      <TabStrip
        routes={routes}
        index={index}
        scrollable={tabScrollEnabled}
        tabStyle={tabStyle}
        onPress={press}
      />
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        bounces={false}
        scrollEnabled={scrollEnabled}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        style={Layout.flex}
        onContentSizeChange={() => pager.current?.scrollTo({ x: index * PAGE_WIDTH, animated: false })}
        onScroll={({ nativeEvent }) => setIndex(Math.round(nativeEvent.contentOffset.x / PAGE_WIDTH))}
      >
        {routes.map((route, position) => (
          <ConcealableView
            key={route.key}
            role="tabpanel"
            isConcealed={position !== index}
            style={styles.page}
          >
            {renderScene({ route })}
          </ConcealableView>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { width: PAGE_WIDTH, height: '100%' },
});
