import { Pressable, type PressableProps } from 'react-native';

const ACTIVATE = [{ name: 'activate' }];
// Phones read the first name and browsers the second; with a delay, a quick click is never a touch-down.
const NO_DELAY = { unstable_pressDelay: 0, delayPressIn: 0 };

/** Acts as the finger lands. A screen reader sends no touch, so its activation is taken as well. */
export function TouchDownButton({ onTouchDown, ...props }: PressableProps & { onTouchDown: () => void }) {
  return (
    <Pressable
      role="button"
      {...NO_DELAY}
      accessibilityActions={ACTIVATE}
      {...props}
      onPressIn={() => onTouchDown()}
      onAccessibilityAction={() => onTouchDown()}
    />
  );
}
