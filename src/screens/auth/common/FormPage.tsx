import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoadingOverlay } from '@/components';
import { formStyles } from '@/components/account/formStyles';
import { Colors, CustomSpacing } from '@/theme';

interface FormPageProps extends PropsWithChildren {
  isBusy?: boolean;
  /** Stays under the scrolling form. */
  footer?: ReactNode;
}

/** A scrolling form that keeps clear of the keyboard. */
export function FormPage({ isBusy = false, footer, children }: FormPageProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={formStyles.form}
      >
        {children}
      </ScrollView>
      {footer ? <View style={styles.footer}>{footer}</View> : null}
      <LoadingOverlay full show={isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  footer: { padding: CustomSpacing(16), borderTopWidth: 1, borderColor: Colors.NEUTRAL_200 },
});
