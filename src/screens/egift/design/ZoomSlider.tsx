import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';

interface ZoomSliderProps {
  /** From 1 to `maxScale`. */
  scale: number;
  maxScale: number;
  /** A drag may overshoot the ends. */
  onChange: (scale: number) => void;
}

const THUMB = CustomSpacing(20);
const STEP = 0.1;
const STEP_ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

export function ZoomSlider({ scale, maxScale, onChange }: ZoomSliderProps) {
  const [travel, setTravel] = useState(0);
  const origin = useRef(0);
  const offset = ((scale - 1) / (maxScale - 1)) * travel;

  const follow = ({ nativeEvent }: GestureResponderEvent) =>
    onChange(1 + ((nativeEvent.pageX - origin.current - THUMB / 2) / travel) * (maxScale - 1));

  return (
    <View
      accessible
      role="slider"
      aria-label={t('Zoom')}
      aria-valuemin={100}
      aria-valuemax={maxScale * 100}
      aria-valuenow={Math.round(scale * 100)}
      accessibilityActions={STEP_ACTIONS}
      style={styles.slider}
      onAccessibilityAction={({ nativeEvent }) =>
        onChange(scale + (nativeEvent.actionName === 'increment' ? STEP : -STEP))
      }
      onLayout={({ nativeEvent }) => setTravel(nativeEvent.layout.width - THUMB)}
      onStartShouldSetResponder={() => travel > 0}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        origin.current = event.nativeEvent.pageX - event.nativeEvent.locationX;
        follow(event);
      }}
      onResponderMove={follow}
    >
      <View style={styles.track}>
        <View style={[styles.filled, { width: offset + THUMB / 2 }]} />
      </View>
      <View style={[styles.thumb, { left: offset }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { height: CustomSpacing(28), justifyContent: 'center' },
  track: {
    height: CustomSpacing(4),
    overflow: 'hidden',
    borderRadius: CustomSpacing(2),
    backgroundColor: Colors.NEUTRAL_300,
    pointerEvents: 'none',
  },
  filled: { flex: 1, backgroundColor: Colors.BUTTON_RED },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    backgroundColor: Colors.BUTTON_RED,
    pointerEvents: 'none',
  },
});
