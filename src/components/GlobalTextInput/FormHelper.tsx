import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import { Text } from '../Text/Text';

export interface ValidationResult {
  /** "invalid", "valid", or empty for a neutral note. */
  status: string;
  message: string;
}

interface FormHelperProps {
  verdict?: ValidationResult;
  showErrorText?: string | false;
  customHelper?: () => ReactNode;
}

const COLORS: Partial<Record<string, string>> = { valid: Colors.NOTIF_GREEN, invalid: Colors.BUTTON_RED };

/** The line under a field: the verdict's message, else the caller's error, else the caller's own line. */
export function FormHelper({ verdict, showErrorText, customHelper }: FormHelperProps) {
  const { status, message } = verdict?.message ? verdict : { status: 'invalid', message: showErrorText };
  if (!message) return customHelper?.();

  return (
    <Text
      role={status === 'invalid' ? 'alert' : undefined}
      style={[styles.line, { color: COLORS[status] ?? Colors.CHARCOAL_400 }]}
    >
      {message}
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { marginTop: CustomSpacing(2), fontSize: FONT_SIZE.small, lineHeight: CustomSpacing(14.4) },
});
