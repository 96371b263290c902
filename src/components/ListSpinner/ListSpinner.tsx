import { StyleSheet, View } from 'react-native';
import { CustomSpacing } from '@/theme';
import { LoadingOverlay } from '../LoadingOverlay/LoadingOverlay';

/** Fills the free space of a rail or block while its list loads. */
export const ListSpinner = ({ size }: { size: number }) => (
  <View style={styles.spinner}>
    <LoadingOverlay show size={size} fillAbsolute={false} />
  </View>
);

const styles = StyleSheet.create({
  spinner: { flexGrow: 1, justifyContent: 'center', padding: CustomSpacing(16) },
});
