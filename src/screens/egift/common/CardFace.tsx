import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { images } from '@/assets';
import { Image, Text } from '@/components';
import type { PixelSize } from '@/platform/imageEditor';
import { CONTENT_WIDTH, Colors, CustomSpacing, dimensions } from '@/theme';
import { coveringSize } from '@/utils/crop';

export const CARD = { width: CONTENT_WIDTH, height: (CONTENT_WIDTH * 2) / 3 };
export const CARD_RADIUS = 16;

interface CardFaceProps {
  /** For capturing the card. */
  ref?: Ref<View>;
  picture?: string;
  message?: string;
  height?: number;
}

export const CardLogo = () => (
  <Image source={images.TAVRINE_LOGO_WORD} useLoader={false} style={styles.logo} />
);

/** The card's layers, on show and in the pictures that the recipient gets. */
export function CardFace({ ref, picture, message, height = CARD.height }: CardFaceProps) {
  const frame = { width: CONTENT_WIDTH, height };
  const [photo, setPhoto] = useState<PixelSize>(CARD);

  return (
    <View ref={ref} collapsable={false} style={[styles.paper, frame]}>
      <View style={[styles.card, frame, height < CARD.height && styles.cutAtFoot]}>
        {picture ? (
          // Laid out at its covering size, because a browser's capture stretches a picture that is only fitted.
          <Image
            source={{ uri: picture }}
            resizeMode="cover"
            useLoader={false}
            style={coveringSize({ photo, frame })}
            onLoad={({ source }) => source.width > 0 && setPhoto(source)}
          />
        ) : null}
        <Image
          source={message ? images.SHADOW_BOX_TEXT : images.SHADOW_BOX}
          resizeMode="stretch"
          useLoader={false}
          style={styles.shadow}
        />
        <CardLogo />
        {message ? <Text style={styles.message}>{message}</Text> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // A JPEG turns transparent corners black.
  paper: { backgroundColor: Colors.WHITE },
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: CARD_RADIUS,
    backgroundColor: Colors.NEUTRAL_100,
  },
  // A captured design already bears the logo, which must lie exactly under this card's.
  cutAtFoot: { justifyContent: 'flex-start' },
  shadow: { position: 'absolute', top: 0, left: 0, ...CARD },
  logo: {
    position: 'absolute',
    left: dimensions.screenWidth / 3 + CustomSpacing(12),
    top: dimensions.screenWidth / 12 - CustomSpacing(18.5),
    width: CONTENT_WIDTH / 5,
    height: CONTENT_WIDTH / 20.7,
  },
  message: {
    position: 'absolute',
    left: CustomSpacing(16),
    right: CustomSpacing(16),
    bottom: CustomSpacing(16),
    lineHeight: CustomSpacing(20),
    color: Colors.WHITE,
    textShadowColor: Colors.BLACK_70,
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
  },
});
