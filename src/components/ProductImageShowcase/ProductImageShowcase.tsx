import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import {
  FlatList,
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Colors, CustomSpacing, dimensions } from '@/theme';
import { Image } from '../Image/Image';
import { clampIndex, galleryOf, type Picture, pictureLabel } from '../ImageViewer/gallery';
import { Spacer } from '../Spacer/Spacer';
import { SlidingDots } from './SlidingDots';

interface ProductImageShowcaseProps {
  imageData: readonly Picture[];
  /** The address of a frame drawn over every picture. */
  productFrame?: string | null;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
}

const PAGE_WIDTH = dimensions.screenWidth;

export function ProductImageShowcase({
  imageData,
  productFrame,
  style,
  imageStyle,
}: ProductImageShowcaseProps) {
  const navigation = useNavigation();
  const [page, setPage] = useState(0);
  const count = imageData.length;

  const openGallery = (defaultIndex: number) =>
    navigation.navigate('ImageViewerScreen', {
      visible: true,
      defaultIndex,
      imageList: galleryOf(imageData),
    });

  return (
    <View style={[styles.container, style]}>
      <FlatList
        horizontal
        pagingEnabled
        data={imageData}
        keyExtractor={(_, index) => String(index)}
        getItemLayout={(_, index) => ({ index, length: PAGE_WIDTH, offset: PAGE_WIDTH * index })}
        initialNumToRender={2}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / PAGE_WIDTH))}
        renderItem={({ item, index }) => (
          <Pressable
            role="button"
            aria-label={pictureLabel(index, count)}
            style={styles.page}
            onPress={() => openGallery(index)}
          >
            <Image source={{ uri: item.url }} style={[styles.picture, imageStyle]} />
            {productFrame ? (
              <Image
                source={{ uri: productFrame }}
                // The stand-in for a broken frame would cover the product.
                defaultSource={null}
                useLoader={false}
                style={[styles.picture, styles.frame]}
              />
            ) : null}
          </Pressable>
        )}
      />
      {count > 1 ? (
        <SlidingDots count={count} index={clampIndex(page, count)} />
      ) : (
        <Spacer height={CustomSpacing(10)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: PAGE_WIDTH, paddingVertical: CustomSpacing(16), backgroundColor: Colors.WHITE },
  page: { width: PAGE_WIDTH, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.WHITE },
  picture: { width: CustomSpacing(257), height: CustomSpacing(245) },
  frame: { position: 'absolute' },
});
