import { StyleSheet } from 'react-native';
import { Colors, CustomSpacing, dimensions, FONT_SIZE } from '@/theme';
import { ConfirmDialog } from '../AlertModal/ConfirmDialog';

interface ModalReviewConfirmationProps {
  isVisible: boolean;
  title: string;
  description: string;
  /** The filled button, on the right. */
  primaryLabel: string;
  /** The outlined button, on the left. */
  secondaryLabel: string;
  /** The filled button confirms. By default it is the safe choice, and the outlined one discards. */
  switchAction?: boolean;
  onConfirm: () => void;
  onRequestClose: () => void;
}

export function ModalReviewConfirmation({
  description,
  primaryLabel,
  secondaryLabel,
  switchAction,
  onConfirm,
  onRequestClose,
  ...alert
}: ModalReviewConfirmationProps) {
  return (
    <ConfirmDialog
      {...alert}
      showCrossIcon
      crossIconSize={16}
      crossIconColor={Colors.BLACK}
      message={description}
      isActionFilled={switchAction}
      actionLabel={switchAction ? primaryLabel : secondaryLabel}
      onAction={onConfirm}
      dismissLabel={switchAction ? secondaryLabel : primaryLabel}
      onDismiss={onRequestClose}
      container={styles.card}
      moreTitleStyle={styles.large}
      messageStyle={styles.description}
      labelStyle={styles.large}
    />
  );
}

const styles = StyleSheet.create({
  card: { width: dimensions.screenWidth - CustomSpacing(90), borderRadius: CustomSpacing(8) },
  large: { fontSize: FONT_SIZE.medium },
  description: { lineHeight: CustomSpacing(22), marginBottom: CustomSpacing(8), color: Colors.BLACK },
});
