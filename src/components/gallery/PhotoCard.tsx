import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { LibraryPhoto } from '@/platform/photoLibrary';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { PickedImage } from '@/types/device';
import { toPickedImage } from '@/utils/imagePicker';
import { Image } from '../Image/Image';
import { Text } from '../Text/Text';

interface PhotoCardProps {
  data: LibraryPhoto;
  /** Its place among the chosen photos, from 1; zero when it is not chosen. */
  imageIndex?: number;
  /** No further photo can be chosen. A chosen one can still be un-chosen. */
  isDisabled?: boolean;
  isShowRadioButton?: boolean;
  style: StyleProp<ViewStyle>;
  onPress: (photo: PickedImage) => void;
}

export function PhotoCard({
  data: { uri, filename, type },
  imageIndex = 0,
  isDisabled,
  isShowRadioButton = true,
  style,
  onPress,
}: PhotoCardProps) {
  const isSelected = imageIndex > 0;
  const isInert = isDisabled && !isSelected;

  return (
    <Pressable
      role={isShowRadioButton ? 'checkbox' : 'button'}
      aria-label={filename}
      aria-checked={isShowRadioButton ? isSelected : undefined}
      disabled={isInert}
      style={[styles.tile, style, isInert && styles.inert]}
      onPress={() => onPress(toPickedImage({ uri, fileName: filename, type }))}
    >
      <Image source={{ uri }} resizeMode="cover" useLoader={false} style={Layout.flex} />
      {isShowRadioButton && (
        <View style={[styles.mark, isSelected && styles.filled]}>
          <Text type="textBaseSmallBold" style={styles.number}>
            {isSelected && imageIndex}
          </Text>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { overflow: 'hidden' },
  inert: { opacity: 0.4 },
  mark: {
    position: 'absolute',
    top: CustomSpacing(8),
    right: CustomSpacing(8),
    width: CustomSpacing(22),
    height: CustomSpacing(22),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: CustomSpacing(11),
    borderColor: Colors.WHITE,
  },
  filled: { backgroundColor: Colors.BUTTON_RED },
  number: { color: Colors.WHITE },
});
