import { ConfirmDialog } from '@/components';
import { t } from '@/i18n';

interface ReadAllModalProps {
  onRequestClose: () => void;
  onConfirm: () => void;
}

export const ReadAllModal = ({ onRequestClose, onConfirm }: ReadAllModalProps) => (
  <ConfirmDialog
    showCrossIcon
    isActionFilled
    title={t('READALLTITLE')}
    message={t('READALLSUBTITLE')}
    actionLabel={t('YES')}
    onAction={onConfirm}
    dismissLabel={t('CANCEL')}
    onDismiss={onRequestClose}
  />
);
