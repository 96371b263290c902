import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterBar, HStack, ProgressBar } from '@/components';
import { Colors, CustomSpacing } from '@/theme';

export const StepBar = ({ step }: { step: 1 | 2 }) => (
  <ProgressBar totalStep={2} currentStep={step} customLabel="OF" progressColor={Colors.BUTTON_RED} />
);

/** Its buttons stand side by side. */
export const StepFooter = ({ children }: PropsWithChildren) => (
  <FooterBar>
    <HStack gap={CustomSpacing(8)}>{children}</HStack>
  </FooterBar>
);

/** The thick line between sections, across the page's margins. */
export const SectionBreak = () => <View style={styles.sectionBreak} />;

const styles = StyleSheet.create({
  sectionBreak: {
    height: CustomSpacing(8),
    marginHorizontal: -CustomSpacing(16),
    backgroundColor: Colors.NEUTRAL_100,
  },
});
