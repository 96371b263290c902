import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BottomDialog,
  type DialogProps,
  InlineLink,
  PolicyLinks,
  type PolicyOpeners,
  Text,
} from '@/components';
import { formStyles } from '@/components/account/formStyles';
import { CustomSpacing, Layout } from '@/theme';
import { AuthButton } from './AuthButton';

/** Pressing "I agree" is the consent. The policies open over this modal: iOS cannot swap two at once. */
export const ModalLegalStatementsRegister = ({
  onPress,
  ...dialog
}: DialogProps & { onPress: () => void }) => (
  <BottomDialog {...dialog} title="Legal Statements">
    <PolicyLinks>
      {(openers) => (
        <View style={styles.list}>
          <Text style={formStyles.paragraph}>Dengan mengklik tombol di bawah ini, saya setuju untuk:</Text>
          <Statements {...openers} />
          <AuthButton label="I agree" onPress={onPress} />
        </View>
      )}
    </PolicyLinks>
  </BottomDialog>
);

function Statements({ onPressTermOfService, onPressPrivacyPolicy }: PolicyOpeners) {
  const privacy = <InlineLink onPress={onPressPrivacyPolicy}>Kebijakan Privasi</InlineLink>;
  return (
    <>
      <Bullet>
        Semua syarat dan ketentuan dalam{' '}
        <InlineLink onPress={onPressTermOfService}>Ketentuan Layanan</InlineLink> dan {privacy} Perusahaan
        untuk memasuki dan memfasilitasi transaksi dengan Perusahaan (jika ada).
      </Bullet>
      <Bullet>
        Mengizinkan Perusahaan untuk menggunakan data pribadi dalam rangka melakukan promosi terkait,
        aktivitas pemasaran melalui email, telepon, atau bentuk serupa, dan kegiatan komersial lainnya
        sebagaimana diatur dalam {privacy}.
      </Bullet>
      <Bullet>
        Mengizinkan Perusahaan untuk membagikan, mengungkapkan, atau mentransfer informasi kepada pihak ketiga
        untuk kegiatan lebih lanjut sebagaimana diatur dalam {privacy}.
      </Bullet>
    </>
  );
}

const Bullet = ({ children }: PropsWithChildren) => (
  <View style={styles.bullet}>
    <Text style={formStyles.paragraph}>•</Text>
    <Text style={[formStyles.paragraph, Layout.flex]}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  list: { gap: CustomSpacing(8) },
  bullet: { flexDirection: 'row', gap: CustomSpacing(8) },
});
