/*
 * Puts the crop frame in a sheet with a save button and passes the chosen rectangle to the caller,
 * which does the cutting. The button stays disabled until `useCrop` has measured the photo, as
 * there is no rectangle before that.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import type { PixelRect } from '@/platform/imageEditor';
import { CONTENT_WIDTH, CustomSpacing, PAGE_MARGIN } from '@/theme';
import { OpenSheet } from '../BaseModal/OpenSheet';
import { Text } from '../Text/Text';
import { CropFrame } from './CropFrame';
import { useCrop } from './useCrop';

export interface CropModalProps {
  uri: string;
  /** Width divided by height. */
  aspectRatio: number;
  title?: string;
  /** Under the frame. */
  hint?: ReactNode;
  maxScale?: number;
  /**
   * Should deal with its own failures, as `useCroppedPick` does: a rejection is not caught here.
   * The sheet shows as loading until the promise settles.
   */
  onSave: (rect: PixelRect) => Promise<void>;
  /**
   * Saving does not call this; a caller that wants the sheet gone after a save stops rendering it.
   */
  onClose: () => void;
}

/** Crops a photo to any proportions; the system's own cropper on iOS cuts only squares. */
export function CropModal({
  uri,
  aspectRatio,
  title = t('Atur posisi foto'),
  hint,
  maxScale = 3,
  onSave,
  onClose,
}: CropModalProps) {
  const crop = useCrop({
    uri,
    frame: { width: CONTENT_WIDTH, height: CONTENT_WIDTH / aspectRatio },
    maxScale,
  });
  const [isSaving, setIsSaving] = useState(false);

  function save() {
    if (!crop.rect) return;
    setIsSaving(true);
    // Runs after success and failure alike, so a sheet that is still open can be used for another
    // try.
    void onSave(crop.rect).finally(() => setIsSaving(false));
  }

  return (
    <OpenSheet
      enableDynamicSizing
      disablePandown
      enableContentPanningGesture={false}
      isLoading={isSaving}
      headerParams={{ title }}
      buttonParams={{
        labelButton: t('Crop & Save'),
        disabled: !crop.rect,
        buttonStyle: styles.button,
        onPress: save,
      }}
      onClose={onClose}
    >
      <View style={styles.body}>
        <CropFrame crop={crop} />
        {hint ?? <Text type="timeLabel">{t('Move and scale to zoom or crop')}</Text>}
      </View>
    </OpenSheet>
  );
}

const styles = StyleSheet.create({
  button: { marginHorizontal: PAGE_MARGIN },
  body: { alignItems: 'center', gap: CustomSpacing(12), paddingVertical: CustomSpacing(16) },
});
