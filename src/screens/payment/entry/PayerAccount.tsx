import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DashedLine, GlobalTextInput, Text, TextLink, Ticket } from '@/components';
import { paymentStyles } from '@/components/payment/parts/paymentStyles';
import { CustomSpacing, Layout } from '@/theme';
import type { BankAccount } from '@/types/order';

interface PayerAccountProps {
  payer: BankAccount;
  onChange: (payer: BankAccount) => void;
}

/** The account that the money will come from: the saved one until "Edit" is pressed, otherwise a form. */
export function PayerAccount({ payer, onChange }: PayerAccountProps) {
  const [showsSaved, setShowsSaved] = useState(Boolean(payer.account_number));
  const field = (name: keyof BankAccount) => ({
    value: payer[name],
    onChange: (text: string) => onChange({ ...payer, [name]: text }),
  });

  if (showsSaved) {
    return (
      <Ticket perforated={false}>
        <View style={Layout.flexRowBetween}>
          <Text type="textBaseBold">Rekening tersimpan</Text>
          <TextLink label="Edit" onPress={() => setShowsSaved(false)} />
        </View>
        <DashedLine />
        <SavedLine label="Pemilik Rekening" value={payer.account_name} />
        <SavedLine label="Nomor Rekening" value={`${payer.bank_name} - ${payer.account_number}`} />
      </Ticket>
    );
  }
  return (
    <View style={styles.form}>
      <Text style={paymentStyles.paragraph}>
        Masukkan info rekening bank pembayaran Anda sesuai dengan yang tertera pada buku tabungan.
      </Text>
      <View style={paymentStyles.pinkBox}>
        <Text type="textBaseSmall">
          Data rekening bank kamu aman, hanya untuk melakukan konfirmasi pembayaran.
        </Text>
      </View>
      <View style={styles.pair}>
        <View style={Layout.flex}>
          <GlobalTextInput label="Nama Bank" placeholder="Nama Bank" {...field('bank_name')} />
        </View>
        <View style={Layout.flex}>
          <GlobalTextInput
            label="Nomor Rekening"
            placeholder="Contoh: 12345678"
            keyboardType="number-pad"
            {...field('account_number')}
          />
        </View>
      </View>
      <GlobalTextInput label="Nama Pemilik Rekening" placeholder="Contoh: Vessa" {...field('account_name')} />
    </View>
  );
}

const SavedLine = ({ label, value }: { label: string; value?: string }) => (
  <View style={styles.pair}>
    <Text style={paymentStyles.grey}>{label}</Text>
    <Text type="textBaseBold" numberOfLines={1} style={styles.value}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  form: { gap: CustomSpacing(12) },
  pair: { flexDirection: 'row', gap: CustomSpacing(12) },
  value: { flex: 1, textAlign: 'right' },
});
