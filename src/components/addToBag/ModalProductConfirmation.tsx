import { StyleSheet } from 'react-native';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import { ConfirmDialog } from '../AlertModal/ConfirmDialog';

interface ModalProductConfirmationProps {
  modalVisible: boolean;
  bodyText: string;
  onClose: () => void;
  onPress: () => void;
}

/** Asks before an add that empties the bag of another kind of product. */
export function ModalProductConfirmation({
  modalVisible,
  bodyText,
  onClose,
  onPress,
}: ModalProductConfirmationProps) {
  return (
    <ConfirmDialog
      showCrossIcon
      isActionFilled
      isVisible={modalVisible}
      title={t('ATTENTION')}
      message={bodyText}
      messageStyle={styles.message}
      actionLabel={t('Add To Bag')}
      onAction={onPress}
      dismissLabel={t('Cancel')}
      onDismiss={onClose}
      buttonStyle={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  message: { color: Colors.BLACK_NEUTRAL_900, lineHeight: CustomSpacing(20) },
  button: { minHeight: CustomSpacing(40) },
});
