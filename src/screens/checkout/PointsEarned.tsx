import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseModal, PointIcon, type SheetHandle, Text, useSheet } from '@/components';
import { t } from '@/i18n';
import { CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import { InfoButton } from './InfoButton';

export function PointsEarned({ points = 0 }: { points?: number }) {
  const sheet = useSheet();

  return (
    <View style={styles.line}>
      <Text type="textBaseSmall">{t('Kamu akan mendapatkan')}</Text>
      <Text type="textBaseSmallBold">{points}</Text>
      <PointIcon />
      <Text type="textBaseSmall">{t('Kivo points')}</Text>
      <InfoButton label={t('KIVO Point')} onPress={sheet.present} />
      <KivoPointInfoModal modalVisible={sheet.ref} onClose={sheet.close} />
    </View>
  );
}

const KivoPointInfoModal = ({
  modalVisible,
  onClose,
}: {
  modalVisible: Ref<SheetHandle>;
  onClose: () => void;
}) => (
  <BaseModal
    innerRef={modalVisible}
    enableDynamicSizing
    bottomSafeAreaHeight
    disablePandown
    headerParams={{ title: t('KIVO Point').toUpperCase() }}
    onClose={onClose}
  >
    <Text style={styles.info}>{t('KIVO_POINT_INFO')}</Text>
  </BaseModal>
);

const styles = StyleSheet.create({
  line: { ...Layout.flexRowCenter, justifyContent: 'center', gap: CustomSpacing(4) },
  info: { paddingHorizontal: PAGE_MARGIN, lineHeight: CustomSpacing(20) },
});
