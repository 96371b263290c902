import { Pressable, type PressableProps } from 'react-native';

const ACTIVATE = [{ name: 'activate' }];

/** Acts as the finger lands. A screen reader sends no touch, so its activation is taken as well. */
export function TouchDownButton({ onTouchDown, ...props }: PressableProps & { onTouchDown: () => void }) {
  return (
    <Pressable
      role="button"
      unstable_pressDelay={0}
      accessibilityActions={ACTIVATE}
      {...props}
      onPressIn={() => onTouchDown()}
      onAccessibilityAction={() => onTouchDown()}
    />
  );
}
