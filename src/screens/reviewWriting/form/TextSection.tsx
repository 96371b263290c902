import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text, TextInput } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import type { validatorLength } from '@/utils/validators';
import { FormContainer } from './FormContainer';
import { MIN_LENGTH } from './useReviewForm';

interface TextSectionProps {
  value: string;
  length: ReturnType<typeof validatorLength>;
  onChange: (text: string) => void;
}

export function TextSection({ value, length, onChange }: TextSectionProps) {
  const [height, setHeight] = useState<number>();
  const counter = (
    <Text style={styles.count}>
      {`${length.lengthCount} / `}
      <Text style={{ color: length.lengthValid ? Colors.NOTIF_GREEN : Colors.BUTTON_RED }}>{MIN_LENGTH}</Text>
    </Text>
  );

  return (
    <FormContainer label={t('WRITE_A_REVIEW')} rightComponent={counter}>
      <TextInput
        multiline
        numberOfLines={undefined}
        value={value}
        placeholder={t('WRITE_REVIEW_PLACEHOLDER')}
        errorValidator={length.lengthErrorMsg}
        style={[styles.input, { height: value ? height : undefined }]}
        onChange={onChange}
        onContentSizeChange={({ nativeEvent }) => setHeight(nativeEvent.contentSize.height)}
      />
    </FormContainer>
  );
}

const styles = StyleSheet.create({
  count: { color: Colors.CHARCOAL_400 },
  input: { maxHeight: CustomSpacing(100) },
});
