import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { GlobalTextInput, LoginForReviewPrompt, Text } from '@/components';
import { formStyles } from '@/components/account/formStyles';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { AuthButton } from '../common/AuthButton';
import { FormPage } from '../common/FormPage';
import { EmailSentNotice } from './EmailSentNotice';
import { useResetEmail } from './useResetEmail';

export const LinkExpiredScreen = observer(() => {
  const { otp } = useStores().authStore;
  const { email, setEmail, isBusy, handleSubmit, notice } = useResetEmail();

  useEffect(() => otp.resetAccountVerifyData(), [otp]);

  return (
    <FormPage isBusy={isBusy}>
      <LoginForReviewPrompt
        content={
          <Text style={formStyles.smallPrint}>
            <Text type="textBaseSmallBold" style={formStyles.red}>
              {t('LINK_EXPIRED_INFO_1')}
            </Text>
            {t('LINK_EXPIRED_INFO_2')}
          </Text>
        }
      />
      <GlobalTextInput
        // The blank keeps the line's height, so that the field does not jump at the first letter.
        label={email ? t('YOUR_EMAIL_HERE') : ' '}
        accessibilityLabel={t('YOUR_EMAIL_HERE')}
        placeholder={t('LINK_EXPIRED_PLACEHOLDER')}
        keyboardType="email-address"
        value={email}
        onChange={setEmail}
      />
      <AuthButton label="LINK_EXPIRED_BUTTON" disabled={!email} onPress={handleSubmit} />
      <EmailSentNotice {...notice} />
    </FormPage>
  );
});
