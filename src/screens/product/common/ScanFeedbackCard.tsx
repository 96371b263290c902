import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Text } from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import { showToast } from '@/utils/toast';

const ANSWERS = [
  { response: 'good', label: 'Yes', fill: Colors.NOTIF_GREEN },
  { response: 'bad', label: 'No', fill: Colors.BUTTON_RED },
] as const;

/** Asks once whether a scan found the right product. */
export function ScanFeedbackCard() {
  const { scan } = useStores().shopStore;
  const [isAnswered, setAnswered] = useState(false);
  if (isAnswered) return null;

  function answer(response: 'good' | 'bad') {
    showToast({ type: 'successWithClose', text1: 'Terima kasih atas feedback-nya' });
    setAnswered(true);
    const { scanData } = scan;
    if (scanData) void scan.submitScanFeedback({ response, result: scanData.id, scan: scanData.scan });
  }

  return (
    <View style={styles.band}>
      <Icon xml={svgIcons.SCAN_PRODUCT_POPUP} width={60.8} height={42} />
      <Text type="textBaseSmallBold" style={Layout.flex}>
        {t('Apakah produk ini sudah sesuai dengan yang kamu scan?')}
      </Text>
      {ANSWERS.map(({ response, label, fill }) => (
        <Pressable
          key={response}
          role="button"
          aria-label={t(label)}
          style={[styles.button, response === 'bad' && styles.flipped]}
          onPress={() => answer(response)}
        >
          <Icon xml={svgIcons.LIKE_THUMBS_COLORED_ICON} width={16} height={16} fill={fill} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(10),
    paddingVertical: CustomSpacing(8),
    paddingHorizontal: PAGE_MARGIN,
    backgroundColor: Colors.ROSSIE_200,
  },
  button: {
    width: CustomSpacing(32),
    height: CustomSpacing(32),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CustomSpacing(16),
    backgroundColor: Colors.WHITE,
  },
  flipped: { transform: [{ scaleY: -1 }] },
});
