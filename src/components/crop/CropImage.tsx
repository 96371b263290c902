/*
 * Lets the user place a photo in a tall frame and cuts a band from the middle of what the frame
 * shows. `useCrop` tracks the placement, `CropFrame` draws it, and `save` turns it into a file for
 * the caller.
 */
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { cropImage } from '@/platform/imageEditor';
import { CONTENT_WIDTH, Colors, CustomSpacing, dimensions, Layout } from '@/theme';
import type { PickedImage } from '@/types/device';
import { GlobalButton } from '../GlobalButton/GlobalButton';
import { Icon } from '../icons/Icon';
import { Text } from '../Text/Text';
import { CropFrame } from './CropFrame';
import { useCrop } from './useCrop';

interface CropImageProps {
  uploadToCroppedImage: PickedImage;
  /**
   * Called with false as soon as saving starts, before the cut is ready, so the caller must still
   * expect `handleUploadCropped` after it.
   */
  setAdjustImage: (isAdjusting: boolean) => void;
  /** Gets no location when the picture was never moved, or could not be cut. */
  handleUploadCropped: (uri?: string) => void;
}

const FRAME = { width: CONTENT_WIDTH, height: dimensions.screenHeight / 1.91 };

/** Cuts a wide cover from the middle of a tall frame. No screen shows it today. */
export function CropImage({ uploadToCroppedImage, setAdjustImage, handleUploadCropped }: CropImageProps) {
  const crop = useCrop({ uri: uploadToCroppedImage.filepath, frame: FRAME });

  async function save() {
    const { uri, rect, isMoved } = crop;
    setAdjustImage(false);
    // There is no `rect` until the photo is measured. In that case, or with an untouched photo,
    // the caller is told at once and nothing is cut.
    if (!rect || !isMoved) return handleUploadCropped();
    // Keeps the middle half of the height at full width: a `rect` with y 100 and height 800 gives
    // y 300 and height 400.
    const band = { ...rect, y: rect.y + rect.height / 4, height: rect.height / 2 };
    // A failed cut becomes undefined, so the caller still gets its one call, without a location.
    const cut = await cropImage(uri, band).catch(() => undefined);
    handleUploadCropped(cut?.uri);
  }

  return (
    <View style={styles.body}>
      <View>
        <CropFrame crop={crop} />
        <View style={[styles.shade, styles.top]} />
        <View style={[styles.shade, styles.bottom]} />
      </View>
      <View style={styles.note}>
        <Icon xml={svgIcons.LAMP_INFO_ICON} />
        <Text type="timeLabel" style={Layout.flex}>
          {t('CROP_IMAGE_INFO_NOTE')}
        </Text>
      </View>
      <GlobalButton size="xlarge" label={t('Crop & Save')} onPress={save} />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { width: FRAME.width, alignSelf: 'center', gap: CustomSpacing(16) },
  shade: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: FRAME.height / 3,
    backgroundColor: Colors.BLACK_50,
    pointerEvents: 'none',
  },
  top: { top: 0 },
  bottom: { bottom: 0 },
  note: { ...Layout.flexRowCenter, gap: CustomSpacing(8) },
});
