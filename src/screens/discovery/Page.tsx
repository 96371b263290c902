import { StyleSheet } from 'react-native';
import { Divider, ErrorPlaceholder, LoadingOverlay, Page } from '@/components';
import { CustomSpacing } from '@/theme';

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

const styles = StyleSheet.create({ error: { paddingVertical: CustomSpacing(48) } });
