import { StyleSheet, Text, type TextProps } from 'react-native';
import { Colors, FONT_FAMILY } from '@/theme';
import { withShippedFace } from '../Text/withShippedFace';

interface InlineLinkProps extends Pick<TextProps, 'children' | 'style' | 'disabled'> {
  onPress: () => void;
}

/** A link inside a `Text`, whose size and line height it takes. */
export function InlineLink({ onPress, disabled, style, children }: InlineLinkProps) {
  return (
    <Text
      role="link"
      aria-disabled={disabled}
      suppressHighlighting
      onPress={disabled ? undefined : () => onPress()}
      style={withShippedFace([styles.link, disabled && styles.disabled, style])}
    >
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  link: { fontFamily: FONT_FAMILY.LATO_BOLD, color: Colors.BUTTON_RED },
  disabled: { color: Colors.CHARCOAL_300 },
});
