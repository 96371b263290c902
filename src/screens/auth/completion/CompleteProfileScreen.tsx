import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { GlobalTextInput, OrderInfoBackground, SelectCountryCode, Text } from '@/components';
import { formStyles } from '@/components/account/formStyles';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Layout } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { isVietnam } from '@/utils/session';
import { BirthdayField } from '../age/BirthdayField';
import { GenderChoice, NewPasswordField } from '../common/accountFields';
import { ConsentingSubmit } from '../common/ConsentingSubmit';
import { FormPage } from '../common/FormPage';
import { EmailField } from '../fields/EmailField';
import { UserNameField } from '../fields/UserNameField';
import { PhoneHint } from '../phone/PhoneHint';
import { StoreGreeting } from './StoreGreeting';
import { useCompletionFlow } from './useCompletionFlow';
import { useCompletionForm } from './useCompletionForm';

export const CompleteProfileScreen = observer(({ route }: ScreenProps<'CompleteProfileScreen'>) => {
  const inStore = route.params.source === 'otp';
  // Kept, so that the form does not empty while its user is being signed out.
  const [user] = useState(useStores().authStore.user);
  const flow = useCompletionFlow(inStore);
  const form = useCompletionForm(user, inStore, flow.turnAway);
  const { phone, email } = form;

  return (
    <FormPage isBusy={flow.isBusy}>
      {inStore && user && <StoreGreeting user={user} />}
      <OrderInfoBackground width="100%">
        <Text style={formStyles.smallPrint}>
          {t(inStore ? 'INFORM_COMPLETE_PROFILE' : 'INFORM_COMPLETE_PROFILE2')}
        </Text>
      </OrderInfoBackground>
      <View style={formStyles.sideBySide}>
        <View style={Layout.flex}>
          <GlobalTextInput label={t('FIRST_NAME')} value={user?.first_name} editable={false} />
        </View>
        <View style={Layout.flex}>
          <GlobalTextInput label={t('LAST_NAME')} value={user?.last_name} editable={false} />
        </View>
      </View>
      <UserNameField {...form.userName} />
      <EmailField field={email} editable={!user?.email} />
      {!isVietnam() && <BirthdayField consent={form.age} emailAccount={email.value} />}
      <View>
        <GlobalTextInput
          label={t('PHONE_NUMBER')}
          placeholder={t('PHONE_NUMBER')}
          isPhoneNumber
          keyboardType="number-pad"
          editable={!inStore}
          countryData={phone.callingCode.country}
          onPhonePress={inStore ? phone.callingCode.openOutsideVietnam : undefined}
          value={phone.number}
          onChange={phone.change}
          onFocus={phone.enter}
          onBlur={phone.verifyPhoneNumber}
        />
        {!inStore && <PhoneHint {...phone.hint} onActivate={flow.handleBack} />}
      </View>
      <NewPasswordField {...form.password} />
      <GenderChoice {...form.gender} />
      <ConsentingSubmit
        label="SUBMIT_COMPLETE_PROFILE"
        disabled={!form.canSubmit || flow.isSaved}
        onSubmit={() => flow.save(form.payload())}
      />
      <SelectCountryCode {...phone.callingCode.picker} />
    </FormPage>
  );
});
