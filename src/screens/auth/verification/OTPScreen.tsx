import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Icon, Text } from '@/components';
import { formStyles } from '@/components/account/formStyles';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CustomSpacing } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { formatPhoneNumberWithoutMask, separateCountryCode } from '@/utils/phone';
import { AuthButton } from '../common/AuthButton';
import { FormPage } from '../common/FormPage';
import { CodeBoxes } from './CodeBoxes';
import { CHANNELS } from './channels';
import { isForGuardian } from './codeRequests';
import { NumberChange } from './NumberChange';
import { ResendArea } from './ResendArea';
import { useCodeEntry } from './useCodeEntry';

const GUARDIAN_NOTICE = 'Kami telah mengirimkan kode verifikasi ke email orang tua /wali kamu di';

/** A number that brings its own calling code is not given a second one. */
function phoneText(number: string, callingCode: string) {
  const { countryCode, localNumber } = separateCountryCode(number, callingCode);
  return `${countryCode} ${formatPhoneNumberWithoutMask(localNumber)}`.trim();
}

export const OTPScreen = observer(({ navigation, route: { params } }: ScreenProps<'OTPScreen'>) => {
  const { otp } = useStores().authStore;
  const entry = useCodeEntry(params);
  const forGuardian = isForGuardian(params);
  const byEmail = params.method === 'email';
  const { icon, notice } = CHANNELS[params.method];
  const label = forGuardian ? 'Masukkan kode verifikasi' : t('Enter verification code');

  // A reset's code is asked for elsewhere, so the receipt held is an earlier verification's.
  const receipt = entry.isReset ? null : otp.getOtpCodeResponse;
  const recipient = byEmail
    ? (receipt?.email ?? params.email)
    : phoneText(receipt?.phone_no_e164 ?? params.phone ?? '', otp.countryCode ?? '');

  const changeMethod = () =>
    params.source === 'ForgotPasswordScreen'
      ? navigation.navigate('ForgotPasswordScreen', undefined, { pop: true })
      : navigation.goBack();

  return (
    <FormPage isBusy={entry.isBusy}>
      <View style={styles.icon}>
        <Icon xml={icon} width={57} height={57} />
      </View>
      <View>
        <Text style={formStyles.centred}>{t(forGuardian ? GUARDIAN_NOTICE : notice)}</Text>
        <Text type="textBaseBold" style={formStyles.centred}>
          {recipient}
        </Text>
      </View>
      <Text style={[formStyles.centred, formStyles.muted]}>{label}</Text>
      <CodeBoxes boxes={entry.boxes} label={label} wasRefused={otp.verifyOtpError !== null} />
      {entry.error ? (
        <Text role="alert" style={[formStyles.centred, formStyles.red]}>
          {t(entry.error)}
        </Text>
      ) : null}
      <AuthButton label="Verify" disabled={!entry.canVerify} onPress={entry.handleVerify} />
      <ResendArea
        resendAt={entry.resendAt}
        wasRefused={entry.error !== ''}
        forGuardian={forGuardian}
        onResend={entry.handleResend}
        onChangeMethod={changeMethod}
      />
      {!byEmail && <NumberChange params={params} showLink={!entry.error} />}
    </FormPage>
  );
});

const styles = StyleSheet.create({
  icon: { alignItems: 'center', paddingTop: CustomSpacing(16) },
});
