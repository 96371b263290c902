import { BottomSheetTextInput } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

/** A sheet makes way for the keyboard only when the focused input is one of these. */
export function SheetTextInput({ ref, ...props }: TextInputProps & { ref?: Ref<TextInput> }) {
  return (
    <BottomSheetTextInput
      {...props}
      ref={(input) => {
        if (typeof ref === 'function') ref(input ?? null);
        else if (ref) ref.current = input ?? null;
      }}
    />
  );
}
