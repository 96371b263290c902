import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type TextKey, t } from '@/i18n';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { ButtonSize } from '../GlobalButton/buttonLooks';
import { GlobalButton } from '../GlobalButton/GlobalButton';
import { RadioButton } from '../RadioButton/RadioButton';
import { HStack } from '../Stack/Stack';
import { Text } from '../Text/Text';

interface ReportFormProps<Reason> {
  prompt: string;
  reasons: readonly Reason[];
  chosen: Reason | undefined;
  onChoose: (reason: Reason) => void;
  /** Shown under the chosen reason. */
  detail?: ReactNode;
  buttonSize: ButtonSize;
  cancelLabel: string;
  submitLabel: string;
  onCancel: () => void;
  /** Absent while the report cannot be sent. */
  onSubmit?: () => void;
}

/** The body of a report sheet. */
export function ReportForm<Reason extends TextKey>({
  prompt,
  reasons,
  chosen,
  onChoose,
  detail,
  buttonSize,
  cancelLabel,
  submitLabel,
  onCancel,
  onSubmit,
}: ReportFormProps<Reason>) {
  return (
    <>
      <Text style={styles.prompt}>{prompt}</Text>
      <View role="radiogroup">
        {reasons.map((reason) => (
          <View key={reason} style={styles.reason}>
            <RadioButton
              label={t(reason)}
              value={reason === chosen}
              containerStyle={styles.radio}
              labelStyle={styles.label}
              onPress={() => onChoose(reason)}
            />
            {reason === chosen && detail}
          </View>
        ))}
      </View>
      <HStack gap={CustomSpacing(8)} padding={CustomSpacing(16)} bottom={0}>
        <GlobalButton flex type="outline" size={buttonSize} label={cancelLabel} onPress={onCancel} />
        <GlobalButton flex size={buttonSize} label={submitLabel} disabled={!onSubmit} onPress={onSubmit} />
      </HStack>
    </>
  );
}

const styles = StyleSheet.create({
  prompt: { paddingHorizontal: PAGE_MARGIN },
  reason: { paddingHorizontal: PAGE_MARGIN, borderBottomWidth: 1, borderColor: Colors.NEUTRAL_200 },
  radio: { paddingVertical: CustomSpacing(16) },
  label: { marginLeft: CustomSpacing(4), color: Colors.BLACK_NEUTRAL_900, textTransform: 'capitalize' },
});
