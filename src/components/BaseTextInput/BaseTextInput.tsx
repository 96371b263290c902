import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { SheetTextInput } from '@/platform/SheetTextInput';
import { Colors, theme } from '@/theme';
import { withShippedFace } from '../Text/withShippedFace';

/** The input under every text field. Inside a sheet, it keeps the sheet above the keyboard. */
export function BaseTextInput({ style, ...props }: TextInputProps & { ref?: Ref<TextInput> }) {
  const Input = useBottomSheetInternal(true) ? SheetTextInput : TextInput;
  return (
    <Input
      placeholderTextColor={Colors.NEUTRAL_400}
      selectionColor={Colors.VANILLA_ICE}
      {...props}
      style={withShippedFace([styles.input, style])}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    fontSize: theme.fontSize.body,
    color: Colors.BLACK_NEUTRAL_900,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
