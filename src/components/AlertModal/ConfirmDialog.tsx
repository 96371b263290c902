import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { AlertButtonsProps } from './AlertButtons';
import { AlertModal, type AlertModalProps } from './AlertModal';

export interface ConfirmDialogProps
  extends Omit<AlertModalProps, keyof AlertButtonsProps | 'isVisible' | 'onRequestClose'> {
  isVisible?: boolean;
  /** The button that does what the dialog asks about. */
  actionLabel: string;
  onAction: () => void;
  /** The button that leaves things as they are, as do the back button and the cross. */
  dismissLabel: string;
  onDismiss: () => void;
  /** Fills the action's button and puts it second. By default that is the way out. */
  isActionFilled?: boolean;
  /** Of both buttons. */
  buttonStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** Asks before a step, with two buttons. */
export function ConfirmDialog({
  isVisible = true,
  actionLabel,
  onAction,
  dismissLabel,
  onDismiss,
  isActionFilled,
  buttonStyle,
  labelStyle,
  ...alert
}: ConfirmDialogProps) {
  const action = [actionLabel, onAction] as const;
  const dismissal = [dismissLabel, onDismiss] as const;
  const [[outlined, onOutlined], [filled, onFilled]] = isActionFilled
    ? [dismissal, action]
    : [action, dismissal];
  return (
    <AlertModal
      {...alert}
      isVisible={isVisible}
      onRequestClose={onDismiss}
      primaryLabel={outlined}
      onConfirm={onOutlined}
      secondaryLabel={filled}
      onCancel={onFilled}
      confirmButtonStyle={buttonStyle}
      cancelButtonStyle={buttonStyle}
      confirmLabelStyle={labelStyle}
      cancelLabelStyle={labelStyle}
    />
  );
}
