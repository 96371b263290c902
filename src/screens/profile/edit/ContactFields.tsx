import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalTextInput, Icon, Text } from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { ProfileEditParams } from '@/types/routes/profile';
import { defaultCountryCode, localNumberIn } from '@/utils/phone';
import type { ProfileFormState } from './useProfileForm';

const verification = (isVerified?: boolean) => ({
  actionText: isVerified ? t('Verified') : t('Verifikasi'),
  actionTextStyle: isVerified ? styles.green : styles.red,
});

export const ContactFields = observer(
  ({ form, params }: { form: ProfileFormState; params: ProfileEditParams }) => {
    const navigation = useNavigation();
    const { authStore, profileStore } = useStores();
    const { countries } = profileStore;
    const { profile, values, phone } = form;
    const { email = '', phone_code } = profile;
    const isEmailVerified = profile.is_verified_email || params.is_verified_email;
    // The mark is that of a number, and the field may hold another one by now.
    const isTyped = (number = '') => localNumberIn(number, phone_code) === values.phone_no;
    const isPhoneVerified =
      (profile.is_verified_phone && isTyped(profile.phone_no)) ||
      (params.is_verified_phone && isTyped(params.new_phone_no ?? profile.phone_no));
    const known = [...(countries.getCountryResponse ?? []), defaultCountryCode.vn];
    const callingCode = known.find((country) => country.phone_code === phone_code) ?? defaultCountryCode.id;

    useEffect(() => {
      void countries.getCountryData();
    }, [countries]);

    const verifyEmail = () =>
      authStore.otp.getOtpCodeData({
        data: { entity: 'email', mode: 'email' },
        onSuccess: () =>
          navigation.isFocused() &&
          navigation.navigate('OTPScreen', { method: 'email', email, source: 'ProfileEditScreen' }),
      });

    const verifyPhone = () =>
      navigation.navigate('VerifyAccountScreen', {
        source: 'ProfileEditScreen',
        phone_no: values.phone_no,
        phone_code,
      });

    function typeNumber(phone_no: string) {
      form.change({ phone_no });
      void phone.check(phone_no);
    }

    return (
      <>
        <GlobalTextInput
          {...verification(isEmailVerified)}
          label={t('EMAIL')}
          editable={false}
          value={email}
          onActionTextPress={isEmailVerified ? undefined : verifyEmail}
        />
        <View style={styles.phone}>
          <GlobalTextInput
            {...verification(isPhoneVerified)}
            isPhoneNumber
            label={t('Nomor Handphone')}
            countryData={callingCode}
            editable={!isPhoneVerified}
            value={values.phone_no}
            onChange={typeNumber}
            onActionTextPress={isPhoneVerified || phone.error ? undefined : verifyPhone}
          />
          {phone.error ? (
            <Text type="textBaseSmall" style={styles.red}>
              {phone.error}
            </Text>
          ) : null}
          {!isPhoneVerified && (
            <View style={styles.hint}>
              <Icon xml={svgIcons.INFO_ICON} width={14} height={14} />
              <Text type="timeLabel" style={Layout.flex}>
                {t('Untuk menjaga keamanan akun kamu, verifikasi nomor handphone sekarang juga!')}
              </Text>
            </View>
          )}
        </View>
      </>
    );
  },
);

const styles = StyleSheet.create({
  phone: { gap: CustomSpacing(6) },
  hint: { flexDirection: 'row', gap: CustomSpacing(6) },
  green: { color: Colors.GREEN_DARKER },
  red: { color: Colors.BUTTON_RED },
});
