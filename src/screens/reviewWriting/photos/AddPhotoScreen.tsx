import { FlashList } from '@shopify/flash-list';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { type GalleryCell, GridSpinner, ModalReviewConfirmation, PhotoCard, SourceTile } from '@/components';
import { galleryCells } from '@/components/gallery/SourceTile';
import { useInheritedTopic } from '@/hooks/useOwnTopic';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, dimensions, Layout } from '@/theme';
import type { PickedImage } from '@/types/device';
import type { ScreenProps } from '@/types/navigation';
import { handleCameraLaunch, IMAGE_PICKER_TYPE, launchImagePicker } from '@/utils/imagePicker';
import { AddPhotoFooterButton } from './AddPhotoFooterButton';
import { PlaceholderCameraPermission } from './PlaceholderCameraPermission';
import { MAX_PHOTOS, togglePhotos } from './photoChoice';
import { useGallery } from './useGallery';

const COLUMNS = 3;

export const AddPhotoScreen = observer(({ navigation }: ScreenProps<'AddPhotoScreen'>) => {
  const { reviewStore } = useStores();
  const { photos, editReviewPhotos } = useInheritedTopic(reviewStore, 'draft');
  const limit = MAX_PHOTOS - editReviewPhotos.length;
  const gallery = useGallery();
  const stored = photos.reviewSelectedPhotoBeforeEdit;
  const [chosen, setChosen] = useState(stored);
  const [discarding, setDiscarding] = useState<string>();
  useEffect(() => setChosen(stored), [stored]);

  const isFull = chosen.length >= limit;
  const add = (picked: PickedImage | PickedImage[]) =>
    setChosen((last) => togglePhotos(last, [picked].flat(), limit));

  function discard() {
    photos.setSelectedReviewPhoto(chosen);
    photos.remove(discarding);
    setDiscarding(undefined);
  }

  function next() {
    photos.setSelectedReviewPhoto(chosen);
    navigation.navigate('PreviewPhotoListScreen');
  }

  function renderCell({ item }: { item: GalleryCell }) {
    if (typeof item === 'string') {
      const isCamera = item === IMAGE_PICKER_TYPE.CAMERA;
      return (
        <SourceTile
          source={item}
          icon={isCamera ? svgIcons.ICON_CAMERA : svgIcons.ICON_GALLERY}
          disabled={isFull}
          style={styles.tile}
          onPress={() => (isCamera ? handleCameraLaunch(add) : launchImagePicker(add))}
        />
      );
    }
    const imageIndex = chosen.findIndex(({ filepath }) => filepath === item.uri) + 1;
    return (
      <PhotoCard data={item} imageIndex={imageIndex} isDisabled={isFull} style={styles.tile} onPress={add} />
    );
  }

  return (
    <View style={styles.screen}>
      <View style={Layout.flex}>
        {gallery.access === 'refused' && <PlaceholderCameraPermission onPress={gallery.askAgain} />}
        {gallery.access === 'granted' && (
          <FlashList
            numColumns={COLUMNS}
            data={galleryCells(gallery.photos)}
            getItemType={(cell) => typeof cell}
            renderItem={renderCell}
            ListFooterComponent={gallery.photos ? null : GridSpinner}
          />
        )}
      </View>
      <AddPhotoFooterButton
        imageData={chosen}
        maxImage={limit}
        onClearPhoto={setDiscarding}
        onPressNext={next}
      />
      <ModalReviewConfirmation
        isVisible={discarding !== undefined}
        title={t('DISCARD_ADD_PHOTO')}
        description={t('DISCARD_PHOTO_ADD_CONFIRMATION')}
        primaryLabel={t('CANCEL_DISCARD_REVIEW')}
        secondaryLabel={t('DISCARD_BUTTON')}
        onConfirm={discard}
        onRequestClose={() => setDiscarding(undefined)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  tile: { height: dimensions.screenWidth / COLUMNS, borderWidth: 1, borderColor: Colors.WHITE },
});
