import { type Ref, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { Colors, CustomSpacing, dimensions } from '@/theme';
import type { ProductReview } from '@/types/review';
import { BaseModal } from '../../BaseModal/BaseModal';
import type { SheetHandle } from '../../BaseModal/types';
import { Carousel } from '../../Carousel/Carousel';
import { Image } from '../../Image/Image';
import { pictureLabel } from '../../ImageViewer/gallery';
import { Text } from '../../Text/Text';
import { authorOf } from '../reviewRecord';
import { PhotoAuthor } from './PhotoAuthor';

export type PhotographedReview = Pick<ProductReview, 'images' | 'created_at' | 'owner' | 'user'>;

interface ReviewPhotoProps {
  innerRef: Ref<SheetHandle>;
  close: () => void;
  data: PhotographedReview;
  photoActiveIndex?: number;
  inDays?: boolean;
  /** Between the photo's number and the number of photos. */
  counterMark?: string;
}

export function ReviewPhoto({ innerRef, close, ...photos }: ReviewPhotoProps) {
  return (
    <BaseModal
      innerRef={innerRef}
      snapList={['85%']}
      disablePandown
      enableContentPanningGesture={false}
      headerParams={{ title: t('Review Photos') }}
      onClose={close}
    >
      <Photos {...photos} />
    </BaseModal>
  );
}

function Photos({
  data,
  photoActiveIndex = 0,
  inDays,
  counterMark = ' /',
}: Omit<ReviewPhotoProps, 'innerRef' | 'close'>) {
  const [current, setCurrent] = useState(photoActiveIndex);
  const photos = data.images ?? [];

  return (
    <>
      <View style={styles.byline}>
        <PhotoAuthor author={authorOf(data)} createdAt={data.created_at} inDays={inDays} />
        <Text type="timeLabel">
          {t('%s Photos').replace('%s', `${current + 1}${counterMark}${photos.length}`)}
        </Text>
      </View>
      <Carousel
        noAutoScroll
        isShowSpacerNoDot
        data={photos}
        onIndexActive={photoActiveIndex}
        initialScrollIndex={photoActiveIndex}
        onIndexChange={setCurrent}
        dotsStyleContainer={styles.thumbnails}
        renderItem={({ item }) => <Image useCDN source={{ uri: item.name }} style={styles.photo} />}
        renderFooter={({ name }, index, isSelected, select) => (
          <Pressable
            role="tab"
            aria-label={pictureLabel(index, photos.length)}
            aria-selected={isSelected}
            onPress={() => select(index)}
          >
            <Image
              useCDN
              source={{ uri: name }}
              resizeMode="cover"
              style={[styles.thumbnail, isSelected && styles.selected]}
            />
          </Pressable>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  byline: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(8),
    padding: CustomSpacing(16),
    paddingTop: CustomSpacing(9),
  },
  photo: { width: dimensions.screenWidth, height: dimensions.screenHeight / 2 },
  thumbnails: { marginHorizontal: CustomSpacing(12) },
  thumbnail: {
    width: CustomSpacing(70),
    height: CustomSpacing(70),
    marginHorizontal: CustomSpacing(4),
    borderRadius: CustomSpacing(4),
  },
  selected: { borderWidth: 2, borderColor: Colors.FLAMINGO },
});
