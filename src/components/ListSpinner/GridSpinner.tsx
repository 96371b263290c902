import { StyleSheet, View } from 'react-native';
import { CustomSpacing } from '@/theme';
import { LoadingOverlay } from '../LoadingOverlay/LoadingOverlay';

/** Under the last row of a list while its next page loads. */
export const GridSpinner = () => (
  <View style={styles.spinner}>
    <LoadingOverlay show size={24} fillAbsolute={false} />
  </View>
);

const styles = StyleSheet.create({ spinner: { paddingVertical: CustomSpacing(24) } });
