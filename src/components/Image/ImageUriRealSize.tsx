import { useState } from 'react';
import { View } from 'react-native';
import { dimensions } from '@/theme';
import { Image, type ImageProps } from './Image';

interface ImageUriRealSizeProps extends Omit<ImageProps, 'useCDN'> {
  /** Height divided by width. Without it, the picture's own. */
  ratio?: number;
  /** Fetches a copy at the measured width. */
  useCdn?: boolean;
  /** Starts at the screen's width, before its own is measured. */
  useDefaultSize?: boolean;
}

/** A picture as wide as its container and as high as its proportions demand. */
export function ImageUriRealSize({
  ratio,
  useCdn,
  useDefaultSize,
  resizeMode = 'cover',
  style,
  onLoad,
  ...props
}: ImageUriRealSizeProps) {
  const [width, setWidth] = useState(useDefaultSize ? dimensions.screenWidth : 0);
  const [ownRatio, setOwnRatio] = useState(0);
  const height = width * (ratio ?? ownRatio);

  return (
    // A hidden screen measures zero, which must not throw the picture away.
    <View onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}>
      {width > 0 && (
        <Image
          {...props}
          useCDN={useCdn}
          resizeMode={resizeMode}
          // Nothing is loaded into a box without height, and only the loaded picture tells its proportions.
          style={[{ minHeight: 1 }, style, { width }, height > 0 && { height }]}
          allowDownscaling={ratio !== undefined}
          onLoad={(event) => {
            if (event.source.width > 0) setOwnRatio(event.source.height / event.source.width);
            onLoad?.(event);
          }}
        />
      )}
    </View>
  );
}
