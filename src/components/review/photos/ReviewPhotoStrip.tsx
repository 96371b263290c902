import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors, CustomSpacing } from '@/theme';
import { useSheet } from '../../BaseModal/useSheet';
import { Image } from '../../Image/Image';
import { pictureLabel } from '../../ImageViewer/gallery';
import { Text } from '../../Text/Text';
import { type PhotographedReview, ReviewPhoto } from './ReviewPhoto';

interface ReviewPhotoStripProps {
  data: PhotographedReview;
  /** The last tile tells how many photos lie beyond it. */
  maxTiles?: number;
  /** The last tile does not tell it. */
  hidesRest?: boolean;
  /** The viewer gives the review's age in days, not hours. */
  inDays?: boolean;
  counterMark?: string;
  useLoader?: boolean;
}

const FULL_ROW = 5;

export const PHOTO_TILE_SIZE = CustomSpacing(56);

/** A review's photos as tiles that open the viewer. */
export function ReviewPhotoStrip({
  data,
  maxTiles = FULL_ROW,
  hidesRest,
  inDays,
  counterMark,
  useLoader,
}: ReviewPhotoStripProps) {
  const viewer = useSheet();
  const [activeIndex, setActiveIndex] = useState(0);
  const photos = data.images ?? [];
  if (photos.length === 0) return null;

  const tiles = photos.slice(0, maxTiles);
  const beyond = hidesRest ? 0 : photos.length - tiles.length;

  function view(index: number) {
    setActiveIndex(index);
    viewer.present();
  }

  return (
    <View style={[styles.row, tiles.length === FULL_ROW && styles.spread]}>
      {tiles.map(({ _id, name }, index) => (
        <Pressable
          key={`review-photo_${_id ?? index}`}
          role="button"
          accessibilityLabel={pictureLabel(index, photos.length)}
          onPress={() => view(index)}
        >
          <Image useCDN source={{ uri: name }} resizeMode="cover" useLoader={useLoader} style={styles.tile} />
          {beyond > 0 && index === tiles.length - 1 && (
            <View style={[StyleSheet.absoluteFill, styles.veil]}>
              <Text type="baseMediumBold" style={styles.beyond}>{`+ ${beyond}`}</Text>
            </View>
          )}
        </Pressable>
      ))}
      <ReviewPhoto
        innerRef={viewer.ref}
        close={viewer.close}
        data={data}
        inDays={inDays}
        counterMark={counterMark}
        photoActiveIndex={activeIndex}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: CustomSpacing(7) },
  spread: { justifyContent: 'space-between' },
  tile: { width: PHOTO_TILE_SIZE, height: PHOTO_TILE_SIZE, borderRadius: CustomSpacing(4) },
  veil: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.BLACK_50,
  },
  beyond: { color: Colors.WHITE },
});
