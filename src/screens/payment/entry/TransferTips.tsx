import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { InfoLine, RichText, Text } from '@/components';
import { Colors, CustomSpacing, Layout } from '@/theme';

const NOTES = [
  'Untuk pembayaran melalui teller bank, isi “Nomor Rekening” dengan **000** dan “Nama Pemilik Rekening” dengan **nama kamu**.',
  'Simpan bukti transfer dan upload untuk mempercepat proses verifikasi pembayaran kamu.',
];

const COMPARISON = [
  {
    title: 'Virtual Account',
    backgroundColor: Colors.GREEN_LIGHT,
    points: ['Konfirmasi otomatis', 'Tanpa perlu menunggu, terkonfirmasi saat itu juga'],
  },
  {
    title: 'Bank Transfer',
    backgroundColor: Colors.NEUTRAL_200,
    points: [
      'Konfirmasi manual, user perlu upload bukti transfer',
      'Perlu waktu menunggu pembayaran terkonfirmasi',
    ],
  },
];

const Bullets = ({ points }: { points: string[] }) => (
  <View style={styles.bullets}>
    {points.map((point) => (
      <View key={point} style={styles.bullet}>
        <Text type="textBaseSmall" style={styles.small}>
          •
        </Text>
        <View style={Layout.flex}>
          <RichText type="textBaseSmall" style={styles.small}>
            {point}
          </RichText>
        </View>
      </View>
    ))}
  </View>
);

export const TransferTips = () => (
  <>
    <View style={styles.notes}>
      <Bullets points={NOTES} />
    </View>
    <InfoLine icon={svgIcons.LAMP_INFO_ICON}>
      <RichText type="textBaseSmall">
        **Pro Tip**: Gunakan **Virtual Account** untuk pembayaran yang lebih cepat dan terkonfirmasi otomatis.
      </RichText>
    </InfoLine>
    <View style={styles.comparison}>
      {COMPARISON.map(({ title, backgroundColor, points }) => (
        <View key={title} style={Layout.flex}>
          <Text type="textBaseBold" style={[styles.heading, { backgroundColor }]}>
            {title}
          </Text>
          <Bullets points={points} />
        </View>
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({
  notes: { borderRadius: CustomSpacing(8), backgroundColor: Colors.NEUTRAL_100 },
  bullets: { gap: CustomSpacing(6), padding: CustomSpacing(12) },
  bullet: { flexDirection: 'row', gap: CustomSpacing(6) },
  small: { lineHeight: CustomSpacing(17) },
  comparison: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: CustomSpacing(8),
    borderColor: Colors.BUTTON_RED,
  },
  heading: { padding: CustomSpacing(10), textAlign: 'center' },
});
