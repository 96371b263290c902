import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Colors, touchSlop } from '@/theme';
import { Text } from '../Text/Text';
import type { TextType } from '../Text/textTypes';

interface TextLinkProps extends Pick<PressableProps, 'role' | 'disabled'> {
  label: string;
  type?: TextType;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** A small red action without a frame. One inside a text is an `InlineLink`. */
export const TextLink = ({
  label,
  type = 'textBaseSmallBold',
  role = 'button',
  disabled,
  style,
  onPress,
}: TextLinkProps) => (
  <Pressable
    role={role}
    hitSlop={touchSlop(28, 18)}
    disabled={disabled}
    style={style}
    onPress={() => onPress()}
  >
    <Text type={type} style={disabled ? styles.disabled : styles.label}>
      {label}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  label: { color: Colors.BUTTON_RED },
  disabled: { color: Colors.NEUTRAL_400 },
});
