import { View } from 'react-native';
import { DatePicker, InlineLink, Text } from '@/components';
import { formStyles } from '@/components/account/formStyles';
import { t } from '@/i18n';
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
      <Text style={formStyles.hint}>
        <InlineLink onPress={consent.askGuardian}>Verifikasi email orang tua / wali</InlineLink>
      </Text>
    )}
    <ModalGuardianEmail {...consent.guardianSheet} emailAccount={emailAccount} />
    <ModalUnderAge {...consent.underAgeModal} />
  </View>
);
