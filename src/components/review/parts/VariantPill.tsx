import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { images } from '@/assets';
import { Colors, CustomSpacing } from '@/theme';
import { Image } from '../../Image/Image';
import { Text } from '../../Text/Text';

export interface VariantLabel {
  text: string;
  imageUrl?: string;
}

interface SwatchProps {
  /** A picture's address, or a colour such as "#a3352b". */
  address?: string;
  size: number;
  useLoader?: boolean;
}

export function Swatch({ address, size, useLoader }: SwatchProps) {
  if (!address) return null;
  const side = CustomSpacing(size);
  const circle = { width: side, height: side, borderRadius: side / 2 };
  if (address.startsWith('#')) return <View style={[circle, { backgroundColor: address }]} />;
  return (
    <Image
      source={{ uri: address }}
      defaultSource={images.DEFAULT_COMBINATION_PLACEHOLDER}
      resizeMode="cover"
      useLoader={useLoader}
      style={circle}
    />
  );
}

interface VariantPillProps {
  variant?: VariantLabel | null;
  swatchSize?: number;
  useLoader?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The reviewed variant; nothing for a product that has none. */
export function VariantPill({ variant, swatchSize = 10, useLoader, style }: VariantPillProps) {
  if (!variant?.text) return null;
  return (
    <View style={[styles.pill, style]}>
      <Swatch address={variant.imageUrl} size={swatchSize} useLoader={useLoader} />
      <Text type="textBaseSmall" style={styles.text}>
        {variant.text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    gap: CustomSpacing(8),
    paddingHorizontal: CustomSpacing(8),
    paddingVertical: CustomSpacing(4),
    borderWidth: 1,
    borderColor: Colors.FLAMINGO_400,
    borderRadius: CustomSpacing(4),
  },
  text: { flexShrink: 1 },
});
