import type { PropsWithChildren } from 'react';
import { KeyboardAvoidingView, Platform } from 'react-native';

/**
 * Android draws the app behind its keyboard too. All that lies in here ends above it, whatever holds the field.
 * On iOS each page makes way by itself, through `KeyboardSafeView` or `automaticallyAdjustKeyboardInsets`.
 */
export const AboveKeyboard = ({ children }: PropsWithChildren) =>
  Platform.OS === 'android' ? (
    <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
      {children}
    </KeyboardAvoidingView>
  ) : (
    children
  );
