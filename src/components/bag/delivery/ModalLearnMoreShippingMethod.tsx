import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import { isVietnam } from '@/utils/session';
import { BaseModal } from '../../BaseModal/BaseModal';
import type { Sheet } from '../../BaseModal/useSheet';
import { Text } from '../../Text/Text';

type Rule = [start: string, bold?: string, end?: string];

const AFTER_PAYMENT = '3-5 hari kerja setelah tanggal konfirmasi pembayaran atau pembayaran sukses.';

const INDONESIAN_RULES: Rule[] = [
  ['Pengiriman dilakukan pada hari Senin s.d. Jumat (08.00-17.00 WIB)'],
  ['Tidak ada pengiriman di hari Sabtu, Minggu & Libur Nasional.'],
  ['Pemesanan setelah jam 5 sore akan diproses di hari kerja berikutnya.'],
  ['Pemesanan dengan', ' Reguler Shipping ', AFTER_PAYMENT],
  [
    'Pemesanan dengan',
    ' Sameday Delivery ',
    'akan diproses di hari yang sama setelah pembayaran terverifikasi.',
  ],
  ['Pemesanan dengan', ' Pickup at Store ', `siap diambil di store ${AFTER_PAYMENT}`],
];

export function ModalLearnMoreShippingMethod({ sheet }: { sheet: Sheet }) {
  const rules: Rule[] = isVietnam()
    ? [[t('Learn More pop up detail 1')], [t('Learn More pop up detail 2')]]
    : INDONESIAN_RULES;

  return (
    <BaseModal
      innerRef={sheet.ref}
      enableDynamicSizing
      bottomSafeAreaHeight
      headerParams={{ title: t('PILIH METODE PENGIRIMAN') }}
      onClose={sheet.close}
    >
      {rules.map(([start, bold, end]) => (
        <View key={bold ?? start} style={styles.rule}>
          <Text style={[styles.text, styles.bullet]}>{'• '}</Text>
          <Text style={[styles.text, Layout.flex]}>
            {start}
            <Text type="textBaseBold">{bold}</Text>
            {end}
          </Text>
        </View>
      ))}
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  rule: {
    flexDirection: 'row',
    gap: CustomSpacing(4),
    paddingHorizontal: PAGE_MARGIN,
    marginBottom: CustomSpacing(8),
  },
  text: { lineHeight: CustomSpacing(20) },
  bullet: { color: Colors.FLAMINGO_400 },
});
