import { useState } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import type { PixelRect } from '@/platform/imageEditor';
import { Colors, CustomSpacing, dimensions, Layout } from '@/theme';
import type { PickedImage } from '@/types/device';
import { logFailure, toApiFailure } from '@/utils/failure';
import { launchImagePickerEGift } from '@/utils/imagePicker';
import { useSheet } from '../BaseModal/useSheet';
import { CropModal } from '../crop/CropModal';
import { cutPicture } from '../crop/cutPicture';
import { GlobalButton } from '../GlobalButton/GlobalButton';
import { Image } from '../Image/Image';
import { Icon } from '../icons/Icon';
import { IconButton } from '../icons/IconButton';
import { Text } from '../Text/Text';
import { CollectionCoverImageTooltip } from './explanations';
import { InfoLabel } from './InfoLabel';

interface CoverFieldProps {
  /** The cover on show: a picked file, or one that is already uploaded. */
  uri?: string;
  onChange: (cover: PickedImage | null) => void;
}

const RATIO = 3;
const PIXEL_WIDTH = PixelRatio.getPixelSizeForLayoutSize(dimensions.screenWidth);

export function CoverField({ uri, onChange }: CoverFieldProps) {
  const explanation = useSheet();
  const [cropping, setCropping] = useState<string>();
  // Cropping again starts from the whole photo, not from the last cut.
  const [lastCut, setLastCut] = useState<{ photo: string; cover: string }>();

  async function keep(photo: string, rect: PixelRect) {
    try {
      const cover = await cutPicture(photo, rect, PIXEL_WIDTH);
      setLastCut({ photo, cover: cover.filepath });
      onChange(cover);
    } catch (error) {
      logFailure('Cover crop error: ', toApiFailure(error));
    }
    setCropping(undefined);
  }

  return (
    <View style={styles.field}>
      <InfoLabel label={t('Cover Image (optional)')} onPress={explanation.present} />
      <View style={styles.row}>
        {uri ? (
          <Image source={{ uri }} resizeMode="cover" style={styles.preview} />
        ) : (
          <View style={[styles.preview, styles.placeholder, Layout.flexCenterMid]}>
            <Icon xml={svgIcons.UPLOAD_IMAGE_ICON} />
          </View>
        )}
        <GlobalButton
          type="outline"
          label={t(uri ? 'CHANGE IMAGE' : 'Upload Image')}
          onPress={() => launchImagePickerEGift((_, photo) => setCropping(photo))}
        />
        {uri ? (
          <>
            <IconButton
              accessibilityLabel={t('Crop')}
              iconSource={svgIcons.ICON_CROP}
              spacerSize={0}
              onPress={() => setCropping(lastCut?.cover === uri ? lastCut.photo : uri)}
            />
            <IconButton
              accessibilityLabel={t('Delete')}
              iconSource={svgIcons.DELETE_ICON}
              spacerSize={0}
              onPress={() => onChange(null)}
            />
          </>
        ) : null}
      </View>
      <Text type="timeLabel">{`${t('Ratio Image')} ${RATIO}:1`}</Text>
      <CollectionCoverImageTooltip innerRef={explanation.ref} close={explanation.close} />
      {cropping ? (
        <CropModal
          uri={cropping}
          aspectRatio={RATIO}
          onSave={(rect) => keep(cropping, rect)}
          onClose={() => setCropping(undefined)}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: CustomSpacing(8) },
  row: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(12) },
  preview: { width: CustomSpacing(132), height: CustomSpacing(132) / RATIO, borderRadius: CustomSpacing(4) },
  placeholder: { borderWidth: 1, borderStyle: 'dotted', borderColor: Colors.CHARCOAL_300 },
});
