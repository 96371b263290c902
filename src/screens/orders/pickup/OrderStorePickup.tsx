import { memo, useState } from 'react';
import { FlatList, LayoutAnimation, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { useScrollEnd } from '@/hooks/useScrollEnd';
import { t } from '@/i18n';
import { Colors, CustomSpacing, dimensions, FONT_SIZE, Layout, PAGE_MARGIN } from '@/theme';
import type { Order } from '@/types/order';
import { StorePickupOrderCard } from './StorePickupOrderCard';

const PAGE = dimensions.screenWidth;

const getItemLayout = (_: unknown, index: number) => ({ length: PAGE, offset: PAGE * index, index });

/** One pickup order a page, as high as the card that is in view. */
export const OrderStorePickup = memo(({ storePickupData: orders }: { storePickupData: Order[] }) => {
  const [scrolledTo, setScrolledTo] = useState(0);
  const [restingAt, setRestingAt] = useState(0);
  const [heights, setHeights] = useState<Partial<Record<string, number>>>({});
  const orderAt = (page: number) => orders[Math.min(page, orders.length - 1)];

  const noteScroll = useScrollEnd(() => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setRestingAt(scrolledTo);
  });

  return (
    <View style={styles.section}>
      <View style={[orderStyles.row, styles.sides]}>
        <Icon xml={svgIcons.STOCK_IN_STORE_BADGE} width={28} height={23} />
        <Text role="heading" style={styles.title}>{`${t('In-Store Pickup')} (${orders.length})`}</Text>
      </View>
      <FlatList
        horizontal
        keyboardShouldPersistTaps="handled"
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        data={orders}
        keyExtractor={({ _id }) => _id}
        getItemLayout={getItemLayout}
        // Alone it gives the list its own height, so the orders below do not move once the cards are measured.
        initialNumToRender={1}
        style={{ height: heights[orderAt(restingAt)?._id ?? ''] }}
        contentContainerStyle={Layout.flexStart}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          setScrolledTo(Math.max(0, Math.round(nativeEvent.contentOffset.x / PAGE)));
          noteScroll();
        }}
        renderItem={({ item }) => (
          <View
            style={[styles.page, styles.sides]}
            onLayout={({ nativeEvent: { layout } }) =>
              setHeights((known) => ({ ...known, [item._id]: layout.height || undefined }))
            }
          >
            <StorePickupOrderCard data={item} />
          </View>
        )}
      />
      {orders.length > 1 && (
        <View style={[styles.dots, styles.sides]}>
          {orders.map((order) => {
            const isCurrent = order === orderAt(scrolledTo);
            return (
              <View
                key={order._id}
                testID={isCurrent ? 'current dot' : 'dot'}
                style={[styles.dot, isCurrent && styles.currentDot]}
              />
            );
          })}
        </View>
      )}
    </View>
  );
});

const DOT = CustomSpacing(8);

const styles = StyleSheet.create({
  section: {
    gap: CustomSpacing(16),
    paddingVertical: CustomSpacing(16),
    backgroundColor: Colors.LAVENDER_BLUSH_200,
  },
  sides: { paddingHorizontal: PAGE_MARGIN },
  title: { fontSize: FONT_SIZE.medium, fontWeight: '600', color: Colors.BLACK },
  page: { width: PAGE },
  dots: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: DOT },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: Colors.WHITE },
  currentDot: { backgroundColor: Colors.FLAMINGO },
});
