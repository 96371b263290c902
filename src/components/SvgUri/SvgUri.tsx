import { Image } from 'expo-image';

interface SvgUriProps {
  uri?: string;
  width: number;
  height: number;
  onLoad?: () => void;
}

/** An SVG file from the network at an unscaled size. Its box stays empty until it has loaded. */
export function SvgUri({ uri, width, height, onLoad }: SvgUriProps) {
  return (
    <Image
      accessibilityLabel=""
      source={{ uri }}
      contentFit="contain"
      style={{ width, height }}
      onLoad={() => onLoad?.()}
    />
  );
}
