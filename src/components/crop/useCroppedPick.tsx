import { useState } from 'react';
import type { PixelRect } from '@/platform/imageEditor';
import type { PickedImage } from '@/types/device';
import { GENERIC_FAILURE, logFailure, toApiFailure } from '@/utils/failure';
import { launchImagePickerEGift } from '@/utils/imagePicker';
import { showErrorToast } from '@/utils/toast';
import { CropModal, type CropModalProps } from './CropModal';
import { cutPicture } from './cutPicture';

interface CroppedPick extends Omit<CropModalProps, 'uri' | 'onSave' | 'onClose'> {
  /** A larger cut is scaled down to this many pixels. */
  maxSide?: number;
  /** Gets the finished cut, and only when the user saves it. */
  onPicked: (picture: PickedImage) => void;
}

/** Picks a photo from the gallery and has it cropped. The caller draws `sheet`. */
export function useCroppedPick({ maxSide, onPicked, ...look }: CroppedPick) {
  const [photo, setPhoto] = useState<string>();

  async function save(source: string, rect: PixelRect) {
    try {
      onPicked(await cutPicture(source, rect, maxSide));
      setPhoto(undefined);
    } catch (error) {
      logFailure('Crop error: ', toApiFailure(error));
      showErrorToast(GENERIC_FAILURE);
    }
  }

  return {
    pick: (onChosen?: () => void) =>
      launchImagePickerEGift((_, uri) => {
        onChosen?.();
        setPhoto(uri);
      }),
    sheet: photo ? (
      <CropModal
        {...look}
        uri={photo}
        onSave={(rect) => save(photo, rect)}
        onClose={() => setPhoto(undefined)}
      />
    ) : null,
  };
}
