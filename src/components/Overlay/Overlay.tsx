import type { PropsWithChildren } from 'react';
import { Modal, StyleSheet, View } from 'react-native';

interface OverlayProps {
  isVisible?: boolean;
  /** The back button. Without it, that does nothing. */
  onRequestClose?: () => void;
}

/** A dimmed window over the whole app that centres its content. */
export function Overlay({ isVisible = true, onRequestClose, children }: PropsWithChildren<OverlayProps>) {
  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType="fade"
      visible={isVisible}
      onRequestClose={() => onRequestClose?.()}
    >
      <View style={styles.layer}>{children}</View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(9, 0, 0, 0.50)' },
});
