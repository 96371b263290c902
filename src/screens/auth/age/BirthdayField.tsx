import { StyleSheet, View } from 'react-native';
import { DatePicker, TextLink } from '@/components';
import { t } from '@/i18n';
import { CustomSpacing } from '@/theme';
import { ModalGuardianEmail } from './ModalGuardianEmail';
import { ModalUnderAge } from './ModalUnderAge';
import type { useAgeConsent } from './useAgeConsent';

interface BirthdayFieldProps {
  consent: ReturnType<typeof useAgeConsent>;
  emailAccount: string;
}

export const BirthdayField = ({ consent, emailAccount }: BirthdayFieldProps) => (
  <View>
    <DatePicker
      label={t('Tanggal Lahir')}
      title="Masukkan Tanggal Lahir Kamu"
      showIcon={false}
      value={consent.birthday}
      onChange={consent.choose}
    />
    {consent.awaitsGuardian && (
      <TextLink
        role="link"
        label="Verifikasi email orang tua / wali"
        style={styles.hint}
        onPress={consent.askGuardian}
      />
    )}
    <ModalGuardianEmail {...consent.guardianSheet} emailAccount={emailAccount} />
    <ModalUnderAge {...consent.underAgeModal} />
  </View>
);

const styles = StyleSheet.create({ hint: { marginTop: CustomSpacing(2) } });
