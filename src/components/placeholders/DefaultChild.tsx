import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Colors, CustomSpacing, FONT_FAMILY, FONT_SIZE } from '@/theme';
import { GlobalButton } from '../GlobalButton/GlobalButton';
import { Spacer } from '../Spacer/Spacer';
import { VStack } from '../Stack/Stack';
import { Text } from '../Text/Text';

export interface DefaultChildProps {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  useBoldTitle?: boolean;
  notes?: string;
  notesStyle?: StyleProp<TextStyle>;
  buttonLabel?: string;
  buttonLabelStyle?: StyleProp<TextStyle>;
  buttonStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
}

/** The standard layout of an empty state: title, notes, button. */
export function DefaultChild({
  label,
  labelStyle,
  useBoldTitle,
  notes,
  notesStyle,
  buttonLabel,
  buttonLabelStyle,
  buttonStyle,
  onPress,
}: DefaultChildProps) {
  return (
    <VStack alignment="center">
      <Text style={[styles.title, useBoldTitle && styles.boldTitle, labelStyle]}>{label}</Text>
      {notes ? <Text style={[styles.notes, notesStyle]}>{notes}</Text> : null}
      <Spacer height={CustomSpacing(16)} />
      {buttonLabel ? (
        <GlobalButton
          type="black"
          size="large36"
          label={buttonLabel}
          onPress={onPress}
          buttonStyle={[styles.button, buttonStyle]}
          labelStyle={buttonLabelStyle}
        />
      ) : null}
    </VStack>
  );
}

const styles = StyleSheet.create({
  title: {
    fontSize: FONT_SIZE.small,
    lineHeight: CustomSpacing(15.8),
    color: Colors.CHARCOAL_400,
    textAlign: 'center',
  },
  boldTitle: {
    fontFamily: FONT_FAMILY.LATO_BOLD,
    color: Colors.BLACK,
    letterSpacing: 1,
    textTransform: 'uppercase',
  },
  notes: { marginTop: CustomSpacing(8), color: Colors.CHARCOAL_400, textAlign: 'center' },
  button: { minWidth: CustomSpacing(145) },
});
