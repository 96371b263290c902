import { type Ref, useState } from 'react';
import { t } from '@/i18n';
import type { ReportReason } from '@/types/newsfeed';
import { BaseModal } from '../BaseModal/BaseModal';
import type { SheetHandle } from '../BaseModal/types';
import { ReportForm } from './ReportForm';

const REASONS: ReportReason[] = ['spam', 'offensive', 'inappropriate'];
const CLEAR_MS = 100;

interface ReportNewsfeedProps {
  innerRef: Ref<SheetHandle>;
  close: () => void;
  /** The host sends the report and closes the sheet. */
  onSubmit: (reason: ReportReason) => void;
}

export function ReportNewsfeed({ innerRef, close, onSubmit }: ReportNewsfeedProps) {
  return (
    <BaseModal
      innerRef={innerRef}
      enableDynamicSizing
      bottomSafeAreaHeight
      withToast={false}
      headerParams={{ title: t('REPORT') }}
      onClose={close}
    >
      <ReasonPicker close={close} onSubmit={onSubmit} />
    </BaseModal>
  );
}

// The choice lives inside the sheet, so every opening starts without one.
function ReasonPicker({ close, onSubmit }: Omit<ReportNewsfeedProps, 'innerRef'>) {
  const [chosen, setChosen] = useState<ReportReason>();

  function submit(reason: ReportReason) {
    onSubmit(reason);
    setTimeout(() => setChosen(undefined), CLEAR_MS);
  }

  return (
    <ReportForm
      prompt={t('SELECT_REPORT_REASON')}
      reasons={REASONS}
      chosen={chosen}
      onChoose={setChosen}
      buttonSize="large36"
      cancelLabel={t('CANCEL')}
      submitLabel={t('SUBMIT')}
      onCancel={close}
      onSubmit={chosen && (() => submit(chosen))}
    />
  );
}
