import { StyleSheet } from 'react-native';
import { ConfirmDialog } from '@/components';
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
  return (
    <ConfirmDialog
      {...dialog}
      showCrossIcon
      crossIconColor={Colors.BLACK}
      messageStyle={styles.message}
      isActionFilled
      actionLabel="Proceed"
      onAction={() => {
        onClose();
        onProceed();
      }}
      dismissLabel="Cancel"
      onDismiss={onClose}
    />
  );
}

const styles = StyleSheet.create({ message: { lineHeight: CustomSpacing(21), textAlign: 'center' } });
