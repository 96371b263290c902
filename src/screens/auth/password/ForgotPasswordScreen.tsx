import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { GlobalButton, GlobalTextInput, OrderInfoBackground, SelectCountryCode, Text } from '@/components';
import { formStyles } from '@/components/account/formStyles';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import type { ScreenProps } from '@/types/navigation';
import { withoutLoneWord } from '@/utils/text';
import { FormPage } from '../common/FormPage';
import { returnTo } from '../common/flowEnds';
import { LinkLine } from '../common/LinkLine';
import { EmailSentNotice } from './EmailSentNotice';
import { type ResetWay, ResetWayTabs } from './ResetWayTabs';
import { useResetByPhone } from './useResetByPhone';
import { useResetEmail } from './useResetEmail';

export const ForgotPasswordScreen = observer(({ navigation }: ScreenProps<'ForgotPasswordScreen'>) => {
  const { authStore, profileStore } = useStores();
  const [way, setWay] = useState<ResetWay>('via-phone');
  const byPhone = useResetByPhone();
  const byEmail = useResetEmail();
  const viaPhone = way === 'via-phone';

  function chooseWay(chosen: ResetWay) {
    setWay(chosen);
    if (chosen === 'via-phone') byEmail.setEmail('');
    else byPhone.change('');
  }

  return (
    <FormPage isBusy={byPhone.isBusy || byEmail.isBusy || profileStore.countries.getCountryFlagLoading}>
      <OrderInfoBackground width="100%">
        <Text style={formStyles.smallPrint}>
          {t('Password changes will apply to logins on all platforms within the Tavrine network.')}
        </Text>
      </OrderInfoBackground>
      <Text type="textBaseBold" style={formStyles.centred}>
        {withoutLoneWord(t('Use your mobile number or email address to reset your password'))}
      </Text>
      <ResetWayTabs value={way} onChange={chooseWay} />
      {viaPhone ? (
        <GlobalTextInput
          key={way}
          label={t('PHONE_NUMBER')}
          placeholder={t('PHONE_NUMBER')}
          isPhoneNumber
          keyboardType="number-pad"
          maxLength={14}
          countryData={byPhone.callingCode.country}
          onPhonePress={byPhone.callingCode.openOutsideVietnam}
          value={byPhone.number}
          onChange={byPhone.change}
        />
      ) : (
        <GlobalTextInput
          key={way}
          label={t('EMAIL')}
          placeholder={t('EMAIL')}
          keyboardType="email-address"
          value={byEmail.email}
          onChange={byEmail.setEmail}
        />
      )}
      <GlobalButton
        size="xlarge"
        label="SUBMIT"
        disabled={!(viaPhone ? byPhone.number : byEmail.email)}
        onPress={viaPhone ? byPhone.send : byEmail.handleSubmit}
      />
      {!authStore.authenticated && (
        <LinkLine
          stacked
          lead="Remember your password?"
          link="Login"
          onPress={() => returnTo(navigation, 'LoginScreen')}
        />
      )}
      <SelectCountryCode {...byPhone.callingCode.picker} />
      <EmailSentNotice {...byEmail.notice} />
    </FormPage>
  );
});
