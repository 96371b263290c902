import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Image, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import { formatPriceCurrency } from '@/utils/price';

export const CardSummary = ({
  title,
  image,
  nominal,
}: {
  title?: string;
  image: string;
  nominal: number;
}) => (
  <View style={styles.row}>
    <Image source={{ uri: image }} resizeMode="cover" style={styles.design} />
    <View style={styles.texts}>
      <Text numberOfLines={2}>{title}</Text>
      <Text type="ratingLabel">{formatPriceCurrency(nominal)}</Text>
      <Text type="timeLabel">{t('Masa berlaku 1 tahun')}</Text>
    </View>
  </View>
);

export const NotesBanner = () => (
  <View style={[styles.row, styles.banner]}>
    <Text type="textBaseSmall" style={styles.note}>
      {t('Pastikan alamat email penerima benar dan nomor HP terdaftar dan aktif di WhatsApp.')}
    </Text>
    <Icon xml={svgIcons.INFO_ICON} width={28} height={28} fill={Colors.FLAMINGO} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(12) },
  design: { width: CustomSpacing(108), height: CustomSpacing(72) },
  texts: { flex: 1, gap: CustomSpacing(4) },
  banner: {
    padding: CustomSpacing(12),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.PINK_LAVENDER_BLUSH,
  },
  note: { flex: 1, lineHeight: CustomSpacing(18) },
});
