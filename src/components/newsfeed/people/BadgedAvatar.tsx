import { StyleSheet, View } from 'react-native';
import { CustomSpacing } from '@/theme';
import type { Author } from '@/types/communityUser';
import { ImageProfile, type ImageProfileProps } from '../../ImageProfile/ImageProfile';

interface BadgedAvatarProps extends Pick<ImageProfileProps, 'hideBadge' | 'showExpertBorder'> {
  user?: Author;
  /** Across, in design units. */
  size: number;
}

const circle = (side: number) => ({ width: side, height: side, borderRadius: side / 2 });

/** A member's picture at any size, with the tier's badge or the expert's ring and mark. */
export function BadgedAvatar({ user, size, ...look }: BadgedAvatarProps) {
  const badgeSize = CustomSpacing(Math.max(10, size * 0.4));
  return (
    <View>
      <ImageProfile
        {...look}
        type="custom"
        image={user?.image}
        userLevel={user?.user_level}
        isExpertReviewer={user?.is_expert_reviewer}
        containerStyle={circle(CustomSpacing(size))}
        badgeContainerStyle={[styles.badge, circle(badgeSize)]}
        badgeSize={badgeSize}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', right: -2, bottom: -2, alignItems: 'center', justifyContent: 'center' },
});
