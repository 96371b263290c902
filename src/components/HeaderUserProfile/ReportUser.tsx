import { type Ref, useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CustomSpacing } from '@/theme';
import { showErrorToast, showSuccessToast } from '@/utils/toast';
import { BaseModal } from '../BaseModal/BaseModal';
import type { SheetHandle } from '../BaseModal/types';
import { ReportForm } from '../ReportNewsfeed/ReportForm';
import { TextInput } from '../TextInput/TextInput';

const REASONS = ['spam', 'offensive', 'others'] as const;
const TOAST_DELAY_MS = 600;

type Reason = (typeof REASONS)[number];

interface ReportUserProps {
  innerRef: Ref<SheetHandle>;
  close: () => void;
  /** Absent until the profile has loaded. */
  userId: string | undefined;
}

export function ReportUser({ innerRef, close, userId }: ReportUserProps) {
  return (
    <BaseModal
      innerRef={innerRef}
      enableDynamicSizing
      bottomSafeAreaHeight
      headerParams={{ title: t('Report'), titleStyle: styles.title }}
      onClose={close}
    >
      <UserReportForm close={close} userId={userId} />
    </BaseModal>
  );
}

// The choice lives inside the sheet, so every opening starts without one.
function UserReportForm({ close, userId }: Omit<ReportUserProps, 'innerRef'>) {
  const { moderation } = useStores().authStore;
  const [reason, setReason] = useState<Reason>();
  const [text, setText] = useState('');
  const [isSending, setSending] = useState(false);
  const needsText = reason === 'others';

  function choose(next: Reason) {
    if (next !== reason) setText('');
    setReason(next);
  }

  async function submit(type: Reason) {
    setSending(true);
    const { status } = userId
      ? await moderation.reportUser({ _id: userId, type, ...(needsText && { others: text }) })
      : { status: 'rejected' };
    if (status === 'fulfilled') {
      close();
      setTimeout(() => showSuccessToast('REPORT_USER_SUCCESS_MSG'), TOAST_DELAY_MS);
      return;
    }
    setSending(false);
    if (status === 'rejected') showErrorToast('Failed. Try again later.');
  }

  const isReady = reason && !isSending && (!needsText || text);

  return (
    <ReportForm
      prompt={`${t('REPORT_USER_BODY_MSG')}:`}
      reasons={REASONS}
      chosen={reason}
      onChoose={choose}
      detail={
        needsText && (
          <TextInput
            value={text}
            autoCapitalize="none"
            placeholder={t('REPORT_OTHER_TEXTINPUT_PLACEHOLDER')}
            mainContainerStyle={styles.text}
            onChangeText={setText}
          />
        )
      }
      buttonSize="xlarge"
      cancelLabel={t('REPORT_CANCEL_BUTTON_TEXT')}
      submitLabel={t('REPORT_SUBMIT_BUTTON_TEXT')}
      onCancel={close}
      onSubmit={isReady ? () => submit(reason) : undefined}
    />
  );
}

const styles = StyleSheet.create({
  title: { textTransform: 'uppercase', letterSpacing: 1.5 },
  text: { marginBottom: CustomSpacing(16) },
});
