import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { images } from '@/assets';
import { GlobalButton, Image, OpenSheet, VStack } from '@/components';
import { tryCapture } from '@/components/capture/capture';
import { t } from '@/i18n';
import { photoLibrary } from '@/platform/photoLibrary';
import { CONTENT_WIDTH, CustomSpacing } from '@/theme';
import { GENERIC_FAILURE } from '@/utils/failure';
import { isVietnam } from '@/utils/session';
import { showErrorToast, showSuccessToast } from '@/utils/toast';

export function BottomsheetQR({ link, onClose }: { link: string; onClose: () => void }) {
  const card = useRef<View>(null);
  const [isSaving, setSaving] = useState(false);

  async function download() {
    if (isSaving) return;
    setSaving(true);
    const picture = await tryCapture(card, { format: 'jpg' });
    if (picture)
      await photoLibrary.save(picture).then(
        () => showSuccessToast('Downloaded Successfully'),
        () => showErrorToast(GENERIC_FAILURE),
      );
    setSaving(false);
  }

  return (
    <OpenSheet
      enableDynamicSizing
      withToast
      bottomSafeAreaHeight
      headerParams={{ title: t('GET_MEMBER_SHARE_QR_MODAL_TITLE_TEXT').toUpperCase() }}
      onClose={onClose}
    >
      <VStack gap={CustomSpacing(16)} horizontal={CustomSpacing(16)} bottom={CustomSpacing(16)}>
        <View ref={card} collapsable={false} style={styles.card}>
          <Image
            source={isVietnam() ? images.GET_MEMBER_QR_BACKGROUND_VN : images.GET_MEMBER_QR_BACKGROUND}
            resizeMode="cover"
            useLoader={false}
            style={StyleSheet.absoluteFill}
          />
          <View style={styles.plate}>
            <QRCode value={`${link}?by-image-invitation=true`} size={CustomSpacing(135)} />
          </View>
        </View>
        <GlobalButton
          size="xlarge"
          busy={isSaving}
          label={t('GET_MEMBER_SHARE_QR_MODAL_BUTTON_TEXT')}
          onPress={download}
        />
      </VStack>
    </OpenSheet>
  );
}

const styles = StyleSheet.create({
  card: { width: CONTENT_WIDTH, height: CONTENT_WIDTH, alignItems: 'center', justifyContent: 'flex-end' },
  // Both pictures hold a white plate for the code.
  plate: {
    width: CONTENT_WIDTH * 0.424,
    height: CONTENT_WIDTH * 0.424,
    marginBottom: CONTENT_WIDTH * 0.045,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
