import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  GlobalButton,
  GlobalTextInput,
  HowToMakePaymentInstruction,
  MethodLogo,
  TextInput,
} from '@/components';
import { CustomSpacing } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import type { PaymentFormParams } from '@/types/routes/payment';
import { formatedPhoneNumber } from '@/utils/phone';
import { PaymentPage } from '../PaymentPage';
import { useMethodEntry } from './useMethodEntry';

type ProviderPageProps = PropsWithChildren<{
  params: PaymentFormParams;
  code: string;
  name: string;
  /** Only for a provider that knows its users by their number. Its page has a header. */
  phone?: string;
}>;

function ProviderPage({ params, code, name, phone, children }: ProviderPageProps) {
  const { confirm } = useMethodEntry(params);
  const asksPhone = phone !== undefined;
  const phone_no = formatedPhoneNumber(phone);
  return (
    <PaymentPage
      underHeader={asksPhone}
      footer={
        <GlobalButton
          size="xlarge"
          label="Confirm"
          disabled={asksPhone && (phone_no.length < 11 || phone_no.length > 13)}
          onPress={() => confirm(asksPhone ? { phone_no } : {})}
        />
      }
    >
      <View style={styles.logo}>
        <MethodLogo code={code} />
      </View>
      {children}
      <HowToMakePaymentInstruction paymentMethod={code} title={`Panduan Pembayaran melalui ${name}`} />
    </PaymentPage>
  );
}

export function OvoInputScreen({ route }: ScreenProps<'OvoInputScreen'>) {
  const [phone, setPhone] = useState('');
  return (
    <ProviderPage params={route.params} code="ovo" name="OVO" phone={phone}>
      <GlobalTextInput
        label="Pastikan nomor OVO Anda sudah tepat"
        placeholder="Contoh: 082100000000"
        keyboardType="number-pad"
        value={phone}
        onChange={setPhone}
      />
    </ProviderPage>
  );
}

export function AtomeInputScreen({ route }: ScreenProps<'AtomeInputScreen'>) {
  const [phone, setPhone] = useState('');
  return (
    <ProviderPage params={route.params} code="atome" name="Atome" phone={phone}>
      <TextInput
        label="Masukkan nomor HP yang terdaftar di akun Atome"
        keyboardType="number-pad"
        value={phone}
        onChange={setPhone}
      />
    </ProviderPage>
  );
}

export const KredivoConfirmScreen = ({ route }: ScreenProps<'KredivoConfirmScreen'>) => (
  <ProviderPage params={route.params} code="midtrans_kredivo" name="Kredivo" />
);

const styles = StyleSheet.create({
  logo: { alignItems: 'center', paddingVertical: CustomSpacing(16) },
});
