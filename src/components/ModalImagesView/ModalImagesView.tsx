import { type Ref, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { t } from '@/i18n';
import { Colors, CustomSpacing, theme } from '@/theme';
import { BaseModal } from '../BaseModal/BaseModal';
import type { SheetHandle } from '../BaseModal/types';
import { Image } from '../Image/Image';
import { clampIndex, galleryOf, type Picture } from '../ImageViewer/gallery';
import { ImageViewer } from '../ImageViewer/ImageViewer';
import { Thumbnails } from '../ImageViewer/Thumbnails';
import { Spacer } from '../Spacer/Spacer';
import { VStack } from '../Stack/Stack';
import { Text } from '../Text/Text';

interface ModalImagesViewProps {
  images: readonly Picture[];
  /** The handle through which the caller presents the sheet. */
  visible: Ref<SheetHandle>;
  brandName?: string;
  productName?: string;
  /** The viewer's type. */
  type?: string;
}

export function ModalImagesView({ images, visible, brandName, productName, type }: ModalImagesViewProps) {
  const [chosen, setChosen] = useState(0);
  const [isViewing, setIsViewing] = useState(false);
  const gallery = galleryOf(images);
  const index = clampIndex(chosen, gallery.length);

  return (
    <>
      <BaseModal innerRef={visible} enableDynamicSizing bottomSafeAreaHeight>
        <Pressable
          role="button"
          aria-label={t('PREVIEW_IMAGE')}
          style={styles.band}
          onPress={() => setIsViewing(true)}
        >
          <Image source={gallery[index]} style={styles.picture} />
        </Pressable>
        <VStack top={CustomSpacing(16)} horizontal={theme.screenInset}>
          <Thumbnails
            pictures={gallery}
            index={index}
            gap={CustomSpacing(12)}
            thumbnailStyle={styles.thumbnail}
            selectedStyle={styles.selected}
            onSelect={setChosen}
          />
          <Spacer height={CustomSpacing(32)} />
          <Text type="brandLabel">{brandName?.toUpperCase()}</Text>
          <Text type="decorativeLight" numberOfLines={2} style={styles.name}>
            {productName}
          </Text>
        </VStack>
      </BaseModal>
      <ImageViewer
        visible={isViewing}
        imageList={gallery}
        defaultIndex={index}
        type={type}
        onClose={() => setIsViewing(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', borderTopWidth: 1, borderBottomWidth: 1, borderColor: Colors.NEUTRAL_200 },
  picture: { width: CustomSpacing(325), height: CustomSpacing(325) },
  thumbnail: { borderWidth: 1, borderRadius: 8, borderColor: Colors.NEUTRAL_200 },
  selected: { borderColor: Colors.FLAMINGO },
  name: { fontSize: theme.fontSize.ratingLabel },
});
