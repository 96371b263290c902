import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSpacing, FONT_SIZE, Layout } from '@/theme';
import { copyToClipboard } from '@/utils/clipboard';
import type { ButtonType } from '../../GlobalButton/buttonLooks';
import { GlobalButton } from '../../GlobalButton/GlobalButton';
import { Text } from '../../Text/Text';

interface FactProps {
  label?: string;
  children?: ReactNode;
  note?: string;
}

/** A small label over its value. */
export const Fact = ({ label, children, note }: FactProps) => (
  <View style={styles.fact}>
    <Text type="timeLabel">{label}</Text>
    <Text type="baseBold16Label">{children}</Text>
    {note ? <Text type="timeLabel">{note}</Text> : null}
  </View>
);

interface CopyRowProps extends FactProps {
  /** What goes to the clipboard. Without it the button is off. */
  value?: string | number;
  toast: string;
  buttonLabel?: string;
  buttonType?: ButtonType;
}

export const CopyRow = ({ value, toast, buttonLabel = 'Copy', buttonType, ...fact }: CopyRowProps) => (
  <View style={styles.row}>
    <Fact {...fact} />
    <GlobalButton
      type={buttonType}
      label={buttonLabel}
      aria-label={`${buttonLabel} ${fact.label ?? ''}`.trim()}
      hitSlop={12}
      disabled={!value}
      buttonStyle={styles.button}
      labelStyle={styles.buttonLabel}
      onPress={() => value && copyToClipboard(value, toast)}
    />
  </View>
);

const styles = StyleSheet.create({
  fact: { flexShrink: 1, gap: CustomSpacing(2) },
  row: { ...Layout.flexRowBetween, gap: CustomSpacing(12) },
  button: { minWidth: CustomSpacing(56) },
  buttonLabel: { fontSize: FONT_SIZE.small },
});
