import { StyleSheet, View } from 'react-native';
import { LoadingOverlay, Spacer } from '@/components';
import { CustomSpacing } from '@/theme';

/** Closes a paged list, with a spinner while a further page loads. */
export function ListFooter({ isLoading }: { isLoading: boolean }) {
  return (
    <View style={styles.footer}>
      <LoadingOverlay show={isLoading} size={17} fillAbsolute={false} />
      <Spacer bottomSafeAreaHeight />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { paddingVertical: CustomSpacing(16) },
});
