import { GlobalButton, HStack, Text } from '@/components';
import { t } from '@/i18n';
import { CustomSpacing } from '@/theme';
import { Dialog } from '../Dialog';

interface ReadAllModalProps {
  onRequestClose: () => void;
  onConfirm: () => void;
}

export const ReadAllModal = ({ onRequestClose, onConfirm }: ReadAllModalProps) => (
  <Dialog title={t('READALLTITLE')} onRequestClose={onRequestClose}>
    <Text>{t('READALLSUBTITLE')}</Text>
    <HStack gap={CustomSpacing(8)}>
      <GlobalButton flex size="large36" type="outline" label={t('CANCEL')} onPress={onRequestClose} />
      <GlobalButton flex size="large36" label={t('YES')} onPress={onConfirm} />
    </HStack>
  </Dialog>
);
