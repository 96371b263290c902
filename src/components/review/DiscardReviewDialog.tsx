import { observer } from 'mobx-react-lite';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { ModalReviewConfirmation } from './ModalReviewConfirmation';

/** Mounted once, above every screen. */
export const DiscardReviewDialog = observer(() => {
  const { answer } = useStores().reviewStore.discardQuestion;
  return (
    <ModalReviewConfirmation
      isVisible={answer !== null}
      title={t('DISCARD_REVIEW')}
      description={t('DISCARD_CONFIRMATION')}
      primaryLabel={t('CANCEL_DISCARD')}
      secondaryLabel={t('DISCARD')}
      onConfirm={() => answer?.(true)}
      onRequestClose={() => answer?.(false)}
    />
  );
});
