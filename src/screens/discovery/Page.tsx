import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider, ErrorPlaceholder, LoadingOverlay } from '@/components';
import { Colors, CustomSpacing } from '@/theme';

export const Page = ({ children }: PropsWithChildren) => <View style={styles.page}>{children}</View>;

export const Band = () => <Divider size={8} />;

/** Stands for a page until its record is there. */
export const PendingPage = ({ failed, onRetry }: { failed: boolean; onRetry: () => void }) => (
  <Page>
    {failed ? (
      <ErrorPlaceholder style={styles.error} onPressButton={() => onRetry()} />
    ) : (
      <LoadingOverlay show full size={42} />
    )}
  </Page>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  error: { paddingVertical: CustomSpacing(48) },
});
