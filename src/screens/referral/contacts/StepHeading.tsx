import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE, Layout } from '@/theme';

/** The step indicator and the step's title, over its message. */
export const StepHeading = ({ step, title, children }: PropsWithChildren<{ step: 1 | 2; title: string }>) => (
  <View style={styles.heading}>
    <View style={Layout.flexRow}>
      <StepComponent isReached number={1} label={t('CHECKYOUR_CONTACT_STEP_ONE_BULLET_TEXT')} />
      <View style={[styles.line, step === 2 && styles.reached]} />
      <StepComponent isReached={step === 2} number={2} label={t('CHECKYOUR_CONTACT_STEP_TWO_BULLET_TEXT')} />
    </View>
    <Text role="heading" type="textBaseBold" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const StepComponent = ({
  number,
  label,
  isReached,
}: {
  number: number;
  label: string;
  isReached: boolean;
}) => (
  <View style={styles.step}>
    <View style={[styles.circle, isReached && styles.reached]}>
      <Text type="textBaseSmallBold" style={styles.number}>
        {number}
      </Text>
    </View>
    <Text type={isReached ? 'textBaseSmall' : 'timeLabel'}>{label}</Text>
  </View>
);

const CIRCLE = CustomSpacing(24);

const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: CustomSpacing(12), padding: CustomSpacing(16) },
  step: { width: CustomSpacing(64), alignItems: 'center', gap: CustomSpacing(4) },
  circle: {
    ...Layout.flexCenterMid,
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    backgroundColor: Colors.NEUTRAL_300,
  },
  line: {
    width: CustomSpacing(96),
    height: 2,
    marginTop: CIRCLE / 2 - 1,
    marginHorizontal: CustomSpacing(-20),
    backgroundColor: Colors.NEUTRAL_300,
  },
  reached: { backgroundColor: Colors.FLAMINGO },
  number: { color: Colors.WHITE },
  title: { fontSize: FONT_SIZE.fontSize18 },
});
