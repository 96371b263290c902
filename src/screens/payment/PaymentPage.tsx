import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardSafeView } from '@/components';
import { Colors, CustomSpacing } from '@/theme';

type PaymentPageProps = PropsWithChildren<{
  /** The navigator draws a header, which takes the top inset. */
  underHeader?: boolean;
  /** Stands between the two, so that its coming and going moves neither. */
  notice?: ReactNode;
  /** Stays under the scrolling part. */
  footer?: ReactNode;
}>;

export function PaymentPage({ underHeader, notice, footer, children }: PaymentPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <KeyboardSafeView style={{ paddingTop: underHeader ? 0 : top, paddingBottom: bottom }}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, !underHeader && styles.headerless]}
      >
        {children}
      </ScrollView>
      {notice}
      {footer ? <View style={styles.footer}>{footer}</View> : null}
    </KeyboardSafeView>
  );
}

const styles = StyleSheet.create({
  content: { gap: CustomSpacing(20), padding: CustomSpacing(16) },
  headerless: { paddingTop: CustomSpacing(32) },
  footer: {
    padding: CustomSpacing(16),
    borderTopWidth: 1,
    borderColor: Colors.NEUTRAL_200,
    backgroundColor: Colors.WHITE,
  },
});
