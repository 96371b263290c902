import { observer } from 'mobx-react-lite';
import { Platform, StyleSheet } from 'react-native';
import { Divider, GlobalTextInput, InlineLink, Text, TextLink } from '@/components';
import { formStyles } from '@/components/account/formStyles';
import { useKeyboardVisible } from '@/hooks/useKeyboardVisible';
import { t } from '@/i18n';
import { device } from '@/platform/device';
import { Colors } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { isVietnam } from '@/utils/session';
import { AuthButton } from '../common/AuthButton';
import { FormPage } from '../common/FormPage';
import { LinkLine } from '../common/LinkLine';
import { Masthead } from '../common/Masthead';
import { ModalInputPhoneNumber } from '../phone/ModalInputPhoneNumber';
import { LockBanner } from './LockBanner';
import { useActivationPrompt } from './useActivationPrompt';
import { useSignIn } from './useSignIn';
import { FirstOrderTeaser, TermsLine } from './vietnamBlocks';

export const LoginScreen = observer(({ navigation, route }: ScreenProps<'LoginScreen'>) => {
  const form = useSignIn(route.params ?? {});
  const prompt = useActivationPrompt();
  const isKeyboardUp = useKeyboardVisible();

  const registerLine = !(Platform.OS === 'ios' && isKeyboardUp) && (
    <LinkLine
      lead="Dont have an account?"
      link="Register Now"
      onPress={() => navigation.navigate('RegisterScreen')}
    />
  );

  return (
    <FormPage isBusy={form.isBusy} footer={registerLine}>
      <Masthead onFacebook={form.continueWithFacebook} />
      {form.warning && <LockBanner warning={form.warning} onReset={form.resetPassword} />}
      <GlobalTextInput
        label={t('EMAIL_USERNAME')}
        placeholder={t('EMAIL_USERNAME')}
        autoComplete="username"
        value={form.identifier}
        onChange={form.setIdentifier}
        withHelper
        showErrorText={form.isIdentifierBlank && t('Username belum diisi')}
      />
      <GlobalTextInput
        label={t('PASSWORD')}
        placeholder={t('PASSWORD')}
        isPassword
        autoComplete="current-password"
        value={form.password}
        onChange={form.setPassword}
      />
      <TextLink
        role="link"
        type="textBaseBold"
        label={t('FORGOT_PASSWORD')}
        style={styles.forgotten}
        onPress={form.resetPassword}
      />
      <AuthButton label="LOGIN" disabled={!form.canSubmit} onPress={form.submit} />
      {isVietnam() && <TermsLine />}
      <Divider size={1} color={Colors.NEUTRAL_300} />
      <LinkLine
        stacked
        lead="If you already registered in Tavrine Store"
        link="Activate your account here"
        onPress={prompt.present}
      />
      <Text style={[formStyles.centred, formStyles.smallPrint, formStyles.muted]}>
        {`Version: ${device.appVersion} (${device.build})\n${t('Butuh bantuan?')} `}
        <InlineLink onPress={() => navigation.navigate('HelpCenterScreen')}>{t('Help Center')}</InlineLink>
      </Text>
      {isVietnam() && <FirstOrderTeaser />}
      <ModalInputPhoneNumber
        innerRef={prompt.ref}
        close={prompt.close}
        source="login"
        toastOnSuccess={false}
        shouldVerify
      />
    </FormPage>
  );
});

const styles = StyleSheet.create({
  forgotten: { alignSelf: 'flex-end' },
});
