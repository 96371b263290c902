import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { FollowSuggestion } from '@/types/communityUser';
import { Avatar } from '../../Avatar/Avatar';
import { Icon } from '../../icons/Icon';
import { IconButton } from '../../icons/IconButton';
import { Text } from '../../Text/Text';
import { useFollow } from './useFollow';

export const FollowSuggestionCard = observer(function FollowSuggestionCard({
  userData,
}: {
  userData: FollowSuggestion;
}) {
  const { user } = useStores().authStore;
  const { _id, name, user_name, total_add_reviews = 0, has_relation } = userData;
  // This rail alone offers to follow a friend.
  const { isFollowing, toggle } = useFollow(_id, has_relation === 'friend' ? 'follow' : has_relation);
  const isStranger = !isFollowing && has_relation !== 'friend';
  const ink = isStranger ? Colors.WHITE : Colors.BLACK;

  return (
    <View style={styles.card}>
      <Icon xml={svgIcons.FULL_OVAL_ICON} width={64} height={64} style={styles.topOval} />
      <Icon xml={svgIcons.OVAL_ICON} width={48} height={48} style={styles.sideOval} />
      <Icon xml={svgIcons.OVAL_ICON} width={56} height={56} style={styles.bottomOval} />
      <Avatar user={userData} size={56} />
      <Text type="userTitle" numberOfLines={1}>
        {name}
      </Text>
      <Text type="timeLabel" numberOfLines={1}>
        {user_name ? `@${user_name}` : ''}
      </Text>
      <Text type="textBaseSmallBold">{`${total_add_reviews} POSTS`}</Text>
      {user && user.id !== _id && (
        <IconButton
          iconSource={isFollowing ? svgIcons.RED_CHECK_MARK : svgIcons.ADD_ICON_WHITE}
          width={12}
          height={12}
          fill={isFollowing ? undefined : ink}
          containerStyle={[styles.button, isStranger ? styles.filled : styles.outlined]}
          onPress={toggle}
        >
          <Text type="textBaseSmallBold" style={{ color: ink }}>
            {isFollowing ? 'FOLLOWING' : 'FOLLOW'}
          </Text>
        </IconButton>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    ...Layout.flexCenterMid,
    gap: CustomSpacing(4),
    width: CustomSpacing(149),
    height: CustomSpacing(180),
    padding: CustomSpacing(8),
    overflow: 'hidden',
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.LAVENDER_BLUSH_100,
  },
  topOval: { position: 'absolute', top: CustomSpacing(-24), left: CustomSpacing(-24) },
  sideOval: { position: 'absolute', top: CustomSpacing(32), right: CustomSpacing(-24) },
  bottomOval: { position: 'absolute', bottom: CustomSpacing(-24), left: CustomSpacing(-20) },
  button: {
    marginTop: CustomSpacing(4),
    paddingVertical: CustomSpacing(5),
    paddingHorizontal: CustomSpacing(12),
    borderWidth: 1,
    borderRadius: CustomSpacing(4),
  },
  filled: { borderColor: Colors.FLAMINGO_600, backgroundColor: Colors.FLAMINGO_600 },
  outlined: { borderColor: Colors.BLACK, backgroundColor: Colors.WHITE },
});
