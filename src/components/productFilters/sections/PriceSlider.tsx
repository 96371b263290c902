import { use, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import type { PriceRange } from '@/types/filters';
import { formatPriceCurrency } from '@/utils/price';
import { MAX_RANGE, MIN_RANGE, PRICE_STEP } from '../filterState';
import { ScrollLock } from './FilterPage';
import { inset } from './FilterSection';
import { moveThumb, nearerThumb, type Thumb } from './priceRange';

export interface PriceSliderProps {
  range: PriceRange;
  /** Otherwise the thumbs stay one step apart. */
  canMeet?: boolean;
  onChange: (range: PriceRange) => void;
}

const THUMB_SIZE = CustomSpacing(20);
const THUMBS: Thumb[] = [0, 1];
const STEP_ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

export function PriceSlider({ range, canMeet, onChange }: PriceSliderProps) {
  const [travel, setTravel] = useState(0);
  const drag = useRef<{ thumb: Thumb; origin: number }>({ thumb: 0, origin: 0 });
  const lockScroll = use(ScrollLock);

  const offsetOf = (price: number) => (price / MAX_RANGE) * travel;
  const priceAt = (x: number) => ((x - THUMB_SIZE / 2) / travel) * MAX_RANGE;

  function move(thumb: Thumb, price: number) {
    const next = moveThumb(range, thumb, price, canMeet ? 0 : PRICE_STEP);
    if (next[thumb] !== range[thumb]) onChange(next);
  }

  function grab({ nativeEvent: { pageX, locationX } }: GestureResponderEvent) {
    drag.current = { thumb: nearerThumb(range, priceAt(locationX)), origin: pageX - locationX };
    lockScroll(true);
    move(drag.current.thumb, priceAt(locationX));
    // Keeps Android's scroll view from taking the touch over.
    return true;
  }

  return (
    <View
      testID="price-slider"
      style={[styles.slider, inset]}
      onLayout={({ nativeEvent }) => setTravel(nativeEvent.layout.width - THUMB_SIZE)}
      onStartShouldSetResponder={() => travel > 0}
      onResponderTerminationRequest={() => false}
      onResponderGrant={grab}
      onResponderMove={({ nativeEvent }) =>
        move(drag.current.thumb, priceAt(nativeEvent.pageX - drag.current.origin))
      }
      onResponderRelease={() => lockScroll(false)}
      onResponderTerminate={() => lockScroll(false)}
    >
      <View style={styles.track}>
        <View
          style={[styles.chosen, { marginLeft: offsetOf(range[0]), width: offsetOf(range[1] - range[0]) }]}
        />
      </View>
      {THUMBS.map((thumb) => (
        <View
          key={thumb}
          accessible
          role="slider"
          aria-label={thumb === 0 ? t('Lowest price') : t('Highest price')}
          aria-valuemin={MIN_RANGE}
          aria-valuemax={MAX_RANGE}
          aria-valuenow={range[thumb]}
          aria-valuetext={formatPriceCurrency(range[thumb])}
          accessibilityActions={STEP_ACTIONS}
          onAccessibilityAction={({ nativeEvent }) =>
            move(thumb, range[thumb] + (nativeEvent.actionName === 'increment' ? PRICE_STEP : -PRICE_STEP))
          }
          style={[styles.thumb, { left: offsetOf(range[thumb]) }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // A touch's position is measured in the view that was hit, so only the slider itself may be.
  slider: { height: CustomSpacing(36), justifyContent: 'center', pointerEvents: 'box-only' },
  track: { marginHorizontal: THUMB_SIZE / 2, borderRadius: 2, backgroundColor: Colors.CHARCOAL_200 },
  chosen: { height: 4, backgroundColor: Colors.FLAMINGO },
  thumb: {
    position: 'absolute',
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    backgroundColor: Colors.FLAMINGO,
  },
});
