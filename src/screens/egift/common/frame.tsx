import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProgressBar, Spacer } from '@/components';
import { Colors, CustomSpacing } from '@/theme';

export const StepBar = ({ step }: { step: 1 | 2 }) => (
  <ProgressBar totalStep={2} currentStep={step} customLabel="OF" progressColor={Colors.BUTTON_RED} />
);

/** Its buttons stand side by side. */
export const StepFooter = ({ children }: PropsWithChildren) => (
  <View style={styles.footer}>
    <View style={styles.buttons}>{children}</View>
    <Spacer bottomSafeAreaHeight />
  </View>
);

/** The thick line between sections, across the page's margins. */
export const SectionBreak = () => <View style={styles.sectionBreak} />;

const styles = StyleSheet.create({
  footer: { borderTopWidth: 1, borderColor: Colors.NEUTRAL_200, backgroundColor: Colors.WHITE },
  buttons: {
    flexDirection: 'row',
    gap: CustomSpacing(8),
    paddingHorizontal: CustomSpacing(16),
    paddingTop: CustomSpacing(12),
  },
  sectionBreak: {
    height: CustomSpacing(8),
    marginHorizontal: -CustomSpacing(16),
    backgroundColor: Colors.NEUTRAL_100,
  },
});
