import { StyleSheet } from 'react-native';
import { ErrorPlaceholder } from '@/components';
import { CustomSpacing } from '@/theme';

export const LoadFailure = ({ onRetry }: { onRetry: () => void }) => (
  <ErrorPlaceholder style={styles.block} onPressButton={onRetry} />
);

const styles = StyleSheet.create({
  block: { flexBasis: 'auto', top: 0, paddingVertical: CustomSpacing(48) },
});
