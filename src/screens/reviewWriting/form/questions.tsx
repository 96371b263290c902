import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, PillRow, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, touchSlop } from '@/theme';
import type { UsageDuration } from '@/types/review';
import { type Answer, ESTIMATED_USED_PRODUCT } from './answers';
import { FormContainer } from './FormContainer';

const FACES = {
  yes: { selected: svgIcons.SMILE_COLORED, plain: svgIcons.SMILE_GRAY },
  no: { selected: svgIcons.SAD_COLORED, plain: svgIcons.SAD_GRAY },
  maybe: { selected: svgIcons.EMOT_MAYBE_COLORED, plain: svgIcons.EMOT_MAYBE_GRAY },
};
type Face = keyof typeof FACES;

interface PillProps {
  label: string;
  isSelected: boolean;
  onPress: () => void;
}

interface Question<Value> {
  value?: Value;
  onChange: (value: Value) => void;
}

const PillsSelection = ({ label, isSelected, onPress }: PillProps) => (
  <Pressable
    role="radio"
    aria-checked={isSelected}
    hitSlop={touchSlop(44, 32)}
    style={[styles.pill, isSelected && styles.filled]}
    onPress={onPress}
  >
    <Text type="textBaseSmall" style={{ color: isSelected ? Colors.WHITE : Colors.CHARCOAL_400 }}>
      {label}
    </Text>
  </Pressable>
);

const PillsEmoticon = ({ label, value, isSelected, onPress }: PillProps & { value: Face }) => (
  <Pressable
    role="radio"
    aria-checked={isSelected}
    style={[styles.pill, isSelected && styles.outlined]}
    onPress={onPress}
  >
    <Icon xml={FACES[value][isSelected ? 'selected' : 'plain']} width={24} height={24} />
    <Text style={{ color: isSelected ? Colors.CHARCOAL_700 : Colors.CHARCOAL_400 }}>{label}</Text>
  </Pressable>
);

export const DurationQuestion = ({ value, onChange }: Question<UsageDuration>) => (
  <FormContainer label={t('How long have you used this product')}>
    <View style={styles.edgeToEdge}>
      <PillRow role="radiogroup">
        {ESTIMATED_USED_PRODUCT.map((duration) => (
          <PillsSelection
            key={duration}
            label={t(duration)}
            isSelected={duration === value}
            onPress={() => onChange(duration)}
          />
        ))}
      </PillRow>
    </View>
  </FormContainer>
);

export function EmoticonQuestion<Value extends Face>({
  label,
  answers,
  value,
  onChange,
}: Question<Value> & { label: string; answers: Answer<Value>[] }) {
  return (
    <FormContainer label={label}>
      <View role="radiogroup" aria-label={label} style={styles.row}>
        {answers.map((answer) => (
          <PillsEmoticon
            key={answer.value}
            label={t(answer.label)}
            value={answer.value}
            isSelected={answer.value === value}
            onPress={() => onChange(answer.value)}
          />
        ))}
      </View>
    </FormContainer>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: CustomSpacing(8) },
  edgeToEdge: { marginHorizontal: -CustomSpacing(16) },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(8),
    paddingHorizontal: CustomSpacing(12),
    paddingVertical: CustomSpacing(8),
    borderWidth: 1,
    borderRadius: CustomSpacing(24),
    borderColor: Colors.NEUTRAL_200,
  },
  filled: { borderColor: Colors.FLAMINGO, backgroundColor: Colors.FLAMINGO },
  outlined: { borderColor: Colors.FLAMINGO_700 },
});
