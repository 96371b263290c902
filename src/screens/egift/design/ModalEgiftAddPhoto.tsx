import { FlatList, StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import { type GalleryCell, OpenSheet, PhotoCard, SourceTile, Spacer } from '@/components';
import { galleryCells } from '@/components/gallery/SourceTile';
import { t } from '@/i18n';
import type { LibraryPhoto } from '@/platform/photoLibrary';
import { CustomSpacing, dimensions } from '@/theme';
import type { PickedImage } from '@/types/device';
import { handleCameraLaunch, IMAGE_PICKER_TYPE, launchImagePickerEGift } from '@/utils/imagePicker';

interface ModalEgiftAddPhotoProps {
  /** Undefined while the library is being read. */
  photos: LibraryPhoto[] | undefined;
  onSetImage: (photo: PickedImage) => void;
  onClose: () => void;
}

const COLUMNS = 4;
const SIDE = dimensions.screenWidth / COLUMNS - CustomSpacing(14);
const GAP = CustomSpacing(8);

export function ModalEgiftAddPhoto({ photos, onSetImage, onClose }: ModalEgiftAddPhotoProps) {
  function renderCell({ item }: { item: GalleryCell }) {
    if (typeof item !== 'string')
      return <PhotoCard data={item} isShowRadioButton={false} style={styles.photo} onPress={onSetImage} />;
    const isCamera = item === IMAGE_PICKER_TYPE.CAMERA;
    return (
      <SourceTile
        source={item}
        icon={isCamera ? svgIcons.EGIFT_ICON_CAMERA : svgIcons.EGIFT_ICON_GALLERY}
        style={styles.source}
        onPress={() => (isCamera ? handleCameraLaunch(onSetImage) : launchImagePickerEGift(onSetImage))}
      />
    );
  }

  return (
    <OpenSheet
      enableDynamicSizing
      disablePandown
      enableContentPanningGesture={false}
      headerParams={{ title: t('Select Your Photo').toUpperCase() }}
      onClose={onClose}
    >
      <FlatList
        numColumns={COLUMNS}
        data={galleryCells(photos)}
        keyExtractor={(cell) => (typeof cell === 'string' ? cell : cell.uri)}
        renderItem={renderCell}
        style={styles.grid}
      />
      <Spacer bottomSafeAreaHeight />
    </OpenSheet>
  );
}

const cell = { width: SIDE, height: SIDE, marginHorizontal: GAP / 2, marginBottom: GAP };

const styles = StyleSheet.create({
  grid: {
    alignSelf: 'center',
    width: COLUMNS * (SIDE + GAP),
    maxHeight: dimensions.screenHeight * 0.6,
    marginTop: GAP,
  },
  source: { ...cell, borderRadius: CustomSpacing(4) },
  photo: { ...cell, borderRadius: CustomSpacing(8) },
});
