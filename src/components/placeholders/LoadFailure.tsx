import { StyleSheet } from 'react-native';
import { CustomSpacing } from '@/theme';
import { ErrorPlaceholder } from './ErrorPlaceholder';

/** The error in place of a list's rows, under its header. What loads with each `loadMissing` needs no `onRetry`. */
export const LoadFailure = ({ onRetry }: { onRetry?: () => void }) => (
  <ErrorPlaceholder style={styles.block} onPressButton={onRetry} />
);

const styles = StyleSheet.create({
  block: { flexBasis: 'auto', top: 0, paddingVertical: CustomSpacing(48) },
});
