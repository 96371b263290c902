import { type ImageStyle, StyleSheet, View } from 'react-native';
import { Colors, CustomSpacing, dimensions, Layout } from '@/theme';
import { Image } from '../Image/Image';
import { Text } from '../Text/Text';

interface CollectionProductsProps {
  images?: (string | undefined)[];
  /** A strip of three; the default is a mosaic of up to four. */
  type?: 'horizontal';
  /** The number of products, where `images` holds only the first. */
  totalImages?: number;
  /** Of one tile. */
  width?: number;
  /** The width of the picture of a single product. */
  height?: number;
  /** The height of the mosaic. */
  fixedHeight?: number;
}

const GAP = 4;
const STRIP = [0, 1, 2];

function Strip({ images }: { images: (string | undefined)[] }) {
  return (
    <View style={styles.strip}>
      {STRIP.slice(0, images.length).map((place) => (
        <Image
          key={place}
          source={{ uri: images[place] }}
          defaultSource={null}
          useLoader={false}
          resizeMode="cover"
          style={styles.small}
        />
      ))}
      {images.length > STRIP.length && (
        <Text type="textBaseSmallBold" style={styles.more}>{`+${images.length - STRIP.length}`}</Text>
      )}
    </View>
  );
}

/** The pictures of a collection's first products. */
export function CollectionProducts({
  images,
  type,
  totalImages,
  width = dimensions.screenWidth * 0.19,
  height = dimensions.screenWidth * 0.4,
  fixedHeight = CustomSpacing(159),
}: CollectionProductsProps) {
  if (!images?.length) return null;
  if (type === 'horizontal') return <Strip images={images} />;

  const count = totalImages || images.length;
  const picture = (place: number, size: ImageStyle) => (
    <Image source={{ uri: images[place] }} style={[styles.picture, size]} />
  );
  if (count === 1) return picture(0, { width: height, height: fixedHeight });

  const tall = { width, height: fixedHeight };
  const half = { width, height: fixedHeight / 2 - GAP / 2 };
  if (count < 4) {
    return (
      <View style={styles.row}>
        <View style={styles.column}>
          {picture(0, count === 2 ? tall : half)}
          {count === 3 && picture(1, half)}
        </View>
        {picture(count - 1, tall)}
      </View>
    );
  }

  const square = { width, height: width };
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        {picture(0, square)}
        {picture(1, square)}
      </View>
      <View style={styles.row}>
        {picture(2, square)}
        <View>
          {picture(3, { ...square, opacity: count > 4 ? 0.25 : 1 })}
          {count > 4 && (
            <View style={[StyleSheet.absoluteFill, Layout.flexCenterMid]}>
              <Text type="baseMediumBold" style={styles.more}>{`+${count - 4}`}</Text>
            </View>
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP },
  column: { gap: GAP },
  picture: { borderRadius: CustomSpacing(4), backgroundColor: Colors.WHITE },
  strip: { flexDirection: 'row', gap: 2 },
  small: { width: CustomSpacing(50), height: CustomSpacing(50) },
  more: { color: Colors.FLAMINGO_600 },
});
