import { Pressable, StyleSheet } from 'react-native';
import { Colors, touchSlop } from '@/theme';
import { Text } from '../Text/Text';

interface TextLinkProps {
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

/** A small red action without a frame. */
export const TextLink = ({ label, disabled, onPress }: TextLinkProps) => (
  <Pressable role="button" hitSlop={touchSlop(28, 18)} disabled={disabled} onPress={() => onPress()}>
    <Text type="textBaseSmallBold" style={disabled ? styles.disabled : styles.label}>
      {label}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  label: { color: Colors.BUTTON_RED },
  disabled: { color: Colors.NEUTRAL_400 },
});
