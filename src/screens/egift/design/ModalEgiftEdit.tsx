import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { CropFrame, GlobalButton, Icon, OpenSheet, Spacer, Text, useCrop } from '@/components';
import { useStableCallback } from '@/hooks/useStableCallback';
import { t } from '@/i18n';
import { onHardwareBack } from '@/platform/hardwareBack';
import { CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import type { PickedImage } from '@/types/device';
import { GENERIC_FAILURE } from '@/utils/failure';
import { showErrorToast } from '@/utils/toast';
import { cutPhoto } from './cutPhoto';
import { ZoomSlider } from './ZoomSlider';

interface ModalEgiftEditProps {
  image: PickedImage;
  /** Takes the cut, or after the back button the photo as it was picked. The owner then unmounts the sheet. */
  onSetImage: (uri: string) => void;
  onReset: () => void;
}

const FRAME = { width: 355, height: 225 };
const MAX_SCALE = 2;

export function ModalEgiftEdit({ image, onSetImage, onReset }: ModalEgiftEditProps) {
  const crop = useCrop({ uri: image.filepath, frame: FRAME, maxScale: MAX_SCALE, initialScale: 1.1 });
  const [isCutting, setCutting] = useState(false);

  const keepAsPicked = useStableCallback(() => {
    if (!isCutting) onSetImage(image.filepath);
    return true;
  });
  useEffect(() => onHardwareBack(keepAsPicked), [keepAsPicked]);

  async function handleCropSave() {
    if (!crop.rect) return;
    setCutting(true);
    await cutPhoto(image, crop.rect).then(onSetImage, () => showErrorToast(GENERIC_FAILURE));
    setCutting(false);
  }

  return (
    <OpenSheet
      enableDynamicSizing
      disablePandown
      disableHardwareBackPress
      disableBackdropPress={isCutting}
      enableContentPanningGesture={false}
      isLoading={isCutting}
      headerParams={{ title: t('Select Your Photo').toUpperCase() }}
      onClose={onReset}
    >
      <View style={styles.body}>
        <View style={styles.frame}>
          <CropFrame crop={crop} />
        </View>
        <Text type="ratingLabel">{t('Atur posisi foto')}</Text>
        <ZoomSlider scale={crop.scale} maxScale={MAX_SCALE} onChange={crop.zoomTo} />
        <View style={styles.tip}>
          <Icon xml={svgIcons.IDEA_BRIGHT_ICON_COLORS} width={28} height={28} />
          <Text type="textBaseSmall" style={Layout.flex}>
            <Text type="textBaseSmallBold">{t('Pro Tip: ')}</Text>
            {t('Geser foto dengan tangan atau dengan zoom bar untuk mengatur posisi foto')}
          </Text>
        </View>
        <GlobalButton
          size="xlarge"
          isCapitalize={false}
          label={t('Crop & Save')}
          disabled={!crop.rect}
          onPress={handleCropSave}
        />
      </View>
      <Spacer bottomSafeAreaHeight />
    </OpenSheet>
  );
}

const styles = StyleSheet.create({
  body: { gap: CustomSpacing(16), paddingHorizontal: PAGE_MARGIN, paddingTop: CustomSpacing(8) },
  frame: { alignSelf: 'center', overflow: 'hidden', borderRadius: CustomSpacing(24) },
  tip: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(8) },
});
