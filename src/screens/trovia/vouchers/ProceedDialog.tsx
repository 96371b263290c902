import { StyleSheet } from 'react-native';
import { AlertModal } from '@/components';
import { Colors, CustomSpacing } from '@/theme';

interface ProceedDialogProps {
  title: string;
  message: string;
  buttonOrientation?: 'row' | 'column';
  onProceed: () => void;
  onClose: () => void;
}

/** Asks before a step that cannot be undone. It closes before it proceeds. */
export function ProceedDialog({ onProceed, onClose, ...dialog }: ProceedDialogProps) {
  // The dialog's first button is the outlined one that it calls "confirm".
  return (
    <AlertModal
      {...dialog}
      isVisible
      showCrossIcon
      crossIconColor={Colors.BLACK}
      messageStyle={styles.message}
      onRequestClose={onClose}
      primaryLabel="Cancel"
      onConfirm={onClose}
      secondaryLabel="Proceed"
      onCancel={() => {
        onClose();
        onProceed();
      }}
    />
  );
}

const styles = StyleSheet.create({ message: { lineHeight: CustomSpacing(21), textAlign: 'center' } });
