import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Modal } from '@/platform/Modal';
import { Colors } from '@/theme';

interface OverlayProps {
  isVisible?: boolean;
  /** Shows at once, whatever else is open. */
  isUrgent?: boolean;
  /** The back button. Without it, that does nothing. */
  onRequestClose?: () => void;
  /** The dimmed layer. */
  style?: StyleProp<ViewStyle>;
}

/** A dimmed window over the whole app that centres its content. */
export function Overlay({
  isVisible = true,
  isUrgent,
  onRequestClose,
  style,
  children,
}: PropsWithChildren<OverlayProps>) {
  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType="fade"
      visible={isVisible}
      isUrgent={isUrgent}
      onRequestClose={() => onRequestClose?.()}
    >
      <View style={[styles.layer, style]}>{children}</View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.BLACK_50 },
});
