import { StyleSheet, View } from 'react-native';
import { images } from '@/assets';
import { Colors, CustomSpacing } from '@/theme';
import { isValidURL } from '@/utils/textTests';
import { Image } from '../Image/Image';
import type { PictureSource } from '../Image/imageSource';

interface SwatchProps {
  /** A colour or a picture's address. */
  value?: string;
  /** In design units. */
  size: number;
  /** A picture of the line through one that is sold out. */
  cross?: PictureSource | false;
  useLoader?: boolean;
}

export function Swatch({ value = '', size, cross, useLoader = false }: SwatchProps) {
  const side = CustomSpacing(size);
  const isPicture = /^https?:/.test(value) || isValidURL(value);
  const backgroundColor = (!isPicture && value) || Colors.WHITE;

  return (
    <View style={[styles.disc, { width: side, height: side, borderRadius: side / 2, backgroundColor }]}>
      {isPicture && (
        <Image
          source={{ uri: value }}
          defaultSource={images.DEFAULT_COMBINATION_PLACEHOLDER}
          resizeMode="cover"
          useLoader={useLoader}
          style={StyleSheet.absoluteFill}
        />
      )}
      {cross && <Image source={cross} useLoader={false} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { overflow: 'hidden', borderWidth: 0.5, borderColor: Colors.NEUTRAL_400 },
});
