import { CustomSpacing } from '@/theme';
import { Image } from '../Image/Image';
import { SvgUri } from '../SvgUri/SvgUri';

interface TagIconProps {
  uri?: string;
  /** In design units. */
  size: number;
  width?: number;
}

export function TagIcon({ uri, size, width = size }: TagIconProps) {
  if (!uri) return null;
  const box = { width: CustomSpacing(width), height: CustomSpacing(size) };
  return uri.includes('.svg') ? (
    <SvgUri uri={uri} {...box} />
  ) : (
    <Image source={{ uri }} resizeMode="contain" useLoader={false} style={box} />
  );
}
