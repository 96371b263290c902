import { Pressable, StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Colors, CustomSpacing } from '@/theme';

interface ToggleSwitchProps {
  label: string;
  value: boolean;
  disabled?: boolean;
  onValueChange: (value: boolean) => void;
}

const KNOB = CustomSpacing(20);
const RIM = 2;

/** A switch in the brand's colours that looks the same on every phone. */
export function ToggleSwitch({ label, value, disabled, onValueChange }: ToggleSwitchProps) {
  return (
    <Pressable
      role="switch"
      aria-label={label}
      aria-checked={value}
      disabled={disabled}
      hitSlop={10}
      style={[styles.track, value && styles.on, disabled && styles.disabled]}
      onPress={() => onValueChange(!value)}
    >
      <Animated.View style={[styles.knob, motion.slide, { transform: [{ translateX: value ? KNOB : 0 }] }]} />
    </Pressable>
  );
}

const motion = css.create({
  slide: { transitionProperty: 'transform', transitionDuration: 150 },
});

const styles = StyleSheet.create({
  track: { width: 2 * (KNOB + RIM), padding: RIM, borderRadius: KNOB, backgroundColor: Colors.NEUTRAL_400 },
  on: { backgroundColor: Colors.BUTTON_RED },
  disabled: { opacity: 0.5 },
  knob: { width: KNOB, height: KNOB, borderRadius: KNOB / 2, backgroundColor: Colors.WHITE },
});
