import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AlertModal } from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, dimensions, FONT_SIZE } from '@/theme';
import type { ScreenProps } from '@/types/navigation';

/** The notice is up from the arrival of an unusable link until it is closed; the next link brings it back. */
export function useInvalidLink() {
  const { authStore } = useStores();
  const { params } = useRoute<ScreenProps<'ShopScreen'>['route']>();
  const [answered, setAnswered] = useState<typeof params>();

  useEffect(() => {
    if (params?.showInvalidToast) authStore.setIsBranchLoading(false);
  }, [params, authStore]);

  return {
    visible: Boolean(params?.showInvalidToast) && params !== answered,
    istypeQr: params?.istypeQr,
    closeAlertModal: () => setAnswered(params),
  };
}

export const InvalidQrToast = ({ visible, istypeQr, closeAlertModal }: ReturnType<typeof useInvalidLink>) => (
  <AlertModal
    hideCancel
    showCrossIcon
    isVisible={visible}
    title={t(istypeQr ? 'Scan_Gagal' : 'Invalid Link')}
    message={t(istypeQr ? 'invalid_qr' : 'Maaf, link tidak valid')}
    primaryLabel="Ok"
    buttonOrientation="column"
    confirmButtonType="primary"
    showTitleInUpperCase={false}
    crossIconColor={Colors.BLACK}
    crossIconSize={14}
    container={styles.card}
    moreTitleStyle={styles.title}
    messageStyle={styles.message}
    onConfirm={closeAlertModal}
    onRequestClose={closeAlertModal}
  />
);

const styles = StyleSheet.create({
  card: { width: dimensions.screenWidth - CustomSpacing(70) },
  title: { letterSpacing: 0 },
  message: { fontSize: FONT_SIZE.small, color: Colors.BLACK },
});
