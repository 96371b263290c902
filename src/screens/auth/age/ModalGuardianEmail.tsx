import { type Ref, useState } from 'react';
import { View } from 'react-native';
import {
  BaseModal,
  GlobalButton,
  GlobalTextInput,
  OrderInfoBackground,
  type SheetHandle,
  Text,
} from '@/components';
import { isSameEmail, passes, SAME_EMAIL } from '@/components/account/fields/fieldRules';
import { formStyles } from '@/components/account/formStyles';
import { t } from '@/i18n';
import { Colors } from '@/theme';
import { emailValidator } from '@/utils/validators';

interface GuardianFormProps {
  /** The account's own address, which the guardian's must differ from. */
  emailAccount: string;
  close: () => void;
  onSubmit: (email: string) => void;
}

export const ModalGuardianEmail = ({
  innerRef,
  ...form
}: GuardianFormProps & { innerRef: Ref<SheetHandle> }) => (
  <BaseModal
    innerRef={innerRef}
    enableDynamicSizing
    bottomSafeAreaHeight
    headerParams={{ title: 'Persetujuan Orang Tua' }}
    onClose={form.close}
  >
    <GuardianForm {...form} />
  </BaseModal>
);

function GuardianForm({ emailAccount, close, onSubmit }: GuardianFormProps) {
  const [email, setEmail] = useState('');
  const verdict = emailValidator(email, isSameEmail(email, emailAccount), t(SAME_EMAIL));
  return (
    <View style={formStyles.sheet}>
      <OrderInfoBackground type="rossie" width="100%" backgroundColor={Colors.ROSSIE_100}>
        <Text style={[formStyles.smallPrint, formStyles.red]}>
          Email orang tua / wali kamu dibutuhkan untuk verifikasi dan persetujuan sebagaimana diatur dalam
          peraturan perundang-undangan yang berlaku.
        </Text>
      </OrderInfoBackground>
      <GlobalTextInput
        label="Masukkan email orang tua / wali"
        keyboardType="email-address"
        value={email}
        onChange={setEmail}
        withHelper
        errorValidator={verdict}
      />
      <View style={formStyles.sideBySide}>
        <GlobalButton flex type="outline" size="xlarge" label={t('Cancel')} onPress={close} />
        <GlobalButton
          flex
          size="xlarge"
          label={t('SUBMIT')}
          disabled={!passes(verdict)}
          onPress={() => onSubmit(email)}
        />
      </View>
    </View>
  );
}
