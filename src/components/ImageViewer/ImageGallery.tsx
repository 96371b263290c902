import { useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Gallery, type GalleryRefType } from 'react-native-zoom-toolkit';
import { svgIcons } from '@/assets';
import { useMeasuredHeight } from '@/hooks/useMeasuredHeight';
import { t } from '@/i18n';
import { Colors, CustomSpacing, dimensions, Layout } from '@/theme';
import { Image } from '../Image/Image';
import { IconButton } from '../icons/IconButton';
import { Text } from '../Text/Text';
import { DotsWindow } from './DotsWindow';
import { clampIndex, type GalleryEntry } from './gallery';
import { Thumbnails } from './Thumbnails';

export interface ImageGalleryProps {
  imageList: GalleryEntry[];
  defaultIndex?: number;
  /** "product-review" heads the pictures with a back arrow and a title, in place of a cross. */
  type?: string;
  onClose: () => void;
}

/** Zoomable pages, dots and thumbnails, kept in step. It fills its parent. */
export function ImageGallery({ imageList, defaultIndex = 0, type, onClose }: ImageGalleryProps) {
  const count = imageList.length;
  const [startIndex] = useState(() => clampIndex(defaultIndex, count));
  const [index, setIndex] = useState(startIndex);
  const pages = useRef<GalleryRefType>(null);
  const { top, bottom } = useSafeAreaInsets();
  const [height, measured] = useMeasuredHeight();
  const isReview = type === 'product-review';

  function select(position: number) {
    setIndex(position);
    pages.current?.setIndex(position);
  }

  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.header}>
        <IconButton
          accessibilityLabel={t(isReview ? 'Back' : 'Close')}
          iconSource={isReview ? svgIcons.ARROW_BACK_ICON : svgIcons.CLOSE_ICON}
          width={18}
          height={18}
          fill={Colors.WHITE}
          onPress={onClose}
        />
        {isReview && (
          <Text role="heading" type="baseMediumBold" style={styles.title}>
            {t('PREVIEW_IMAGE')}
          </Text>
        )}
      </View>
      <View {...measured} style={[Layout.flex, styles.pages]}>
        {count > 0 && (
          <Gallery
            ref={pages}
            data={imageList}
            initialIndex={startIndex}
            maxScale={5}
            tapOnEdgeToItem={false}
            onIndexChange={setIndex}
            renderItem={(picture) => (
              <Image source={picture} useLoader={false} style={[styles.picture, { height }]} />
            )}
          />
        )}
      </View>
      <View style={styles.strip}>
        <Thumbnails
          pictures={imageList}
          index={index}
          gap={CustomSpacing(8)}
          thumbnailStyle={styles.thumbnail}
          selectedStyle={styles.selected}
          onSelect={select}
        />
      </View>
      {count > 1 && <DotsWindow count={count} index={index} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.BLACK },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    padding: CustomSpacing(16),
    backgroundColor: Colors.BLACK_50,
  },
  title: { color: Colors.WHITE },
  pages: { overflow: 'hidden' },
  picture: { width: dimensions.screenWidth },
  strip: {
    paddingLeft: CustomSpacing(16),
    paddingBottom: CustomSpacing(Platform.OS === 'android' ? 32 : 16),
  },
  thumbnail: { borderRadius: 4 },
  selected: { borderWidth: 2, borderColor: Colors.FLAMINGO },
});
