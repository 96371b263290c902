import { useEffect, useRef } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FlatList } from 'react-native-gesture-handler';
import { CustomSpacing, Layout } from '@/theme';
import { unlessDoubleTap } from '@/utils/doubleTap';
import { Image } from '../Image/Image';
import { type GalleryEntry, pictureLabel } from './gallery';

interface ThumbnailsProps {
  pictures: readonly GalleryEntry[];
  index: number;
  gap: number;
  thumbnailStyle: StyleProp<ViewStyle>;
  selectedStyle: StyleProp<ViewStyle>;
  onSelect: (index: number) => void;
}

const SIZE = CustomSpacing(55);

/** The selected one stands first, so another comes under the finger that has tapped it. */
export function Thumbnails({
  pictures,
  index: selected,
  gap,
  thumbnailStyle,
  selectedStyle,
  onSelect,
}: ThumbnailsProps) {
  const list = useRef<FlatList<GalleryEntry>>(null);
  const step = SIZE + gap;

  useEffect(() => {
    list.current?.scrollToOffset({ offset: selected * step, animated: false });
  }, [selected, step]);

  return (
    <FlatList
      ref={list}
      horizontal
      role="tablist"
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      data={pictures}
      keyExtractor={(_, index) => String(index)}
      getItemLayout={(_, index) => ({ index, length: step, offset: step * index })}
      renderItem={({ item, index }) => (
        <Pressable
          role="tab"
          aria-label={pictureLabel(index, pictures.length)}
          aria-selected={index === selected}
          style={[
            styles.thumbnail,
            { marginRight: gap },
            thumbnailStyle,
            index === selected && selectedStyle,
          ]}
          onPress={unlessDoubleTap(() => onSelect(index))}
        >
          <Image source={item} style={Layout.flex} />
        </Pressable>
      )}
    />
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  thumbnail: { width: SIZE, height: SIZE, overflow: 'hidden' },
});
