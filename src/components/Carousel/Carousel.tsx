import { type ReactElement, type ReactNode, type Ref, useImperativeHandle } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RailList } from '@/platform/RailList';
import { CustomSpacing } from '@/theme';
import { Spacer } from '../Spacer/Spacer';
import { CarouselDots, type DotLook } from './CarouselDots';
import { CarouselFooter } from './CarouselFooter';
import { type CarouselBehaviour, useCarousel } from './useCarousel';

interface CarouselHandle {
  /** Selects a card and scrolls to it. */
  handleFootrOnPress(index: number): void;
  /** The dots as they are at this moment, for a caller that draws them elsewhere. */
  renderDots(): ReactNode;
}

export interface CarouselProps<Item> extends CarouselBehaviour, DotLook {
  data: readonly Item[];
  renderItem: (card: { item: Item; index: number }) => ReactElement | null;
  maxData?: number;
  /** The card on show at first. Give `onIndexActive` the same index. */
  initialScrollIndex?: number;
  /** How many cards the first render mounts; the others follow. */
  initialNumToRender?: number;
  pagingEnabled?: boolean;
  bounces?: boolean;
  carouselContentContainerStyle?: StyleProp<ViewStyle>;
  isHidePagination?: boolean;
  /** The gap above the dots. */
  customSpacer?: number;
  dotsStyleContainer?: StyleProp<ViewStyle>;
  /** This many dots, whatever the number of cards. */
  totalPagination?: number;
  /** Draws one entry of a strip that replaces the dots. */
  renderFooter?: (
    item: Item,
    index: number,
    isSelected: boolean,
    select: (index: number) => void,
  ) => ReactNode;
  /** Leaves a gap where a single card has no dots. */
  isShowSpacerNoDot?: boolean;
  /** Drawn above the cards. */
  children?: ReactNode;
  ref?: Ref<CarouselHandle>;
}

export function Carousel<Item>({
  data,
  renderItem,
  maxData,
  initialScrollIndex,
  initialNumToRender,
  pagingEnabled = true,
  bounces = true,
  carouselContentContainerStyle,
  isHidePagination,
  customSpacer,
  dotsStyleContainer,
  totalPagination,
  renderFooter,
  isShowSpacerNoDot,
  children,
  ref,
  ...options
}: CarouselProps<Item>) {
  const items = maxData === undefined ? data : data.slice(0, maxData);
  const { activeIndex, footerIndex, select, listProps } = useCarousel(items, options);

  const renderDots = () =>
    renderFooter ? (
      <CarouselFooter
        activeIndex={activeIndex}
        entries={items.map((item, index) => renderFooter(item, index, index === footerIndex, select))}
      />
    ) : (
      <CarouselDots {...options} count={totalPagination || items.length} activeIndex={activeIndex} />
    );
  useImperativeHandle(ref, () => ({ handleFootrOnPress: select, renderDots }));

  return (
    <View>
      {children}
      <RailList
        {...listProps}
        horizontal
        keyboardShouldPersistTaps="handled"
        testID="carousel"
        data={items}
        initialScrollIndex={initialScrollIndex}
        initialNumToRender={initialNumToRender}
        renderItem={renderItem}
        keyExtractor={(_, index) => String(index)}
        pagingEnabled={pagingEnabled}
        bounces={bounces}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={carouselContentContainerStyle}
      />
      {items.length > 1 && !isHidePagination && (
        <View style={[styles.dots, { marginTop: CustomSpacing(customSpacer || 12) }, dotsStyleContainer]}>
          {renderDots()}
        </View>
      )}
      {items.length <= 1 && isShowSpacerNoDot && <Spacer height={CustomSpacing(20)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
