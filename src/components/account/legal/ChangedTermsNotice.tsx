import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { envConfig } from '@/config/envConfig';
import { Colors, CustomSpacing } from '@/theme';
import { IconButton } from '../../icons/IconButton';
import { Text } from '../../Text/Text';
import { formStyles } from '../formStyles';
import type { PolicyOpeners } from './PolicyLinks';

export const ChangedTermsNotice = ({ onPressTermOfService, onPressPrivacyPolicy }: PolicyOpeners) => (
  <View style={styles.notice}>
    <Text role="heading" type="baseBold16Label">
      Perubahan Syarat Ketentuan dan Kebijakan Privasi
    </Text>
    <Text style={formStyles.paragraph}>Hi Vessa,</Text>
    <Text style={formStyles.paragraph}>
      Sebagai bagian dari komitmen kami dalam melindungi data pribadi Kamu, Tavrine telah melakukan perubahan
      pada <Text type="textBaseBold">Syarat dan Ketentuan</Text> dan{' '}
      <Text type="textBaseBold">Kebijakan Privasi</Text> kami. Dengan terus mengakses atau menggunakan situs
      KIVO, Tavrine maupun aplikasi KIVO by Tavrine, Kamu dianggap telah menyetujui kebijakan terbaru tersebut
    </Text>
    <Text style={formStyles.paragraph}>
      Kami mengimbau agar Kamu membaca dan memahami Syarat dan Ketentuan dan Kebijakan Privasi yang baru
      melalui tautan yang disediakan di bawah ini.
    </Text>
    <DocumentLink label="Baca Kebijakan Privasi" onPress={onPressPrivacyPolicy} />
    <DocumentLink label="Baca Syarat dan Ketentuan" onPress={onPressTermOfService} />
    <Text style={formStyles.paragraph}>
      Jika Kamu memiliki pertanyaan lebih lanjut, Kamu dapat dapat menghubungi{' '}
      <Text style={formStyles.red}>{envConfig.SUPPORT_EMAIL_ID}</Text>
    </Text>
  </View>
);

const DocumentLink = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <IconButton
    role="link"
    iconSource={svgIcons.LINK_ICON}
    spacerSize={CustomSpacing(8)}
    hitSlop={0}
    containerStyle={styles.link}
    onPress={onPress}
  >
    <Text type="textBaseBold" style={formStyles.red}>
      {label}
    </Text>
  </IconButton>
);

const styles = StyleSheet.create({
  notice: { gap: CustomSpacing(12), padding: CustomSpacing(16) },
  link: { padding: CustomSpacing(12), borderRadius: 4, backgroundColor: Colors.NEUTRAL_100 },
});
