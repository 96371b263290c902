import type { ImageStyle, StyleProp } from 'react-native';
import { images } from '@/assets';
import { CustomSpacing } from '@/theme';
import type { Author } from '@/types/communityUser';
import { Image } from '../Image/Image';
import { avatarOf } from '../review/reviewRecord';

interface AvatarProps {
  user?: Pick<Author, 'image'> | null;
  /** Across, in design units. */
  size: number;
  style?: StyleProp<ImageStyle>;
}

/** A member's picture, without ring or badge. */
export function Avatar({ user, size, style }: AvatarProps) {
  const side = CustomSpacing(size);
  return (
    <Image
      source={avatarOf(user ?? undefined)}
      defaultSource={images.DEFAULT_AVATAR}
      resizeMode="cover"
      style={[{ width: side, height: side, borderRadius: side / 2 }, style]}
    />
  );
}
