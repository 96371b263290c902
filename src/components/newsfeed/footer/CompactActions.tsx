import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { useSignInGate } from '@/hooks/useSignInGate';
import { t } from '@/i18n';
import type { Outcome } from '@/stores/core/request';
import { Colors, CustomSpacing } from '@/theme';
import type { NewsfeedPost } from '@/types/newsfeed';
import { Text } from '../../Text/Text';
import { ActionIcon } from '../social/ActionIcon';
import { IconLike } from '../social/IconLike';

interface CompactActionsProps {
  post: NewsfeedPost;
  isShortVideo?: boolean;
  hideComment?: boolean;
  onLike: (isWanted: boolean) => Promise<Outcome<unknown>>;
  onComment: () => void;
  onShare: () => void;
}

export function CompactActions({
  post,
  isShortVideo,
  hideComment,
  onLike,
  onComment,
  onShare,
}: CompactActionsProps) {
  const whenSignedIn = useSignInGate('user');
  const { _id, has_liked, total_likes, total_comments = 0 } = post;

  return (
    <View style={styles.row}>
      <IconLike
        showTotalLikes
        id={_id}
        iconSize={13}
        isLiked={has_liked}
        totalLikes={total_likes}
        isShortVideo={isShortVideo}
        onPress={onLike}
      />
      <View style={styles.gap} />
      {!hideComment && (
        <>
          <ActionIcon
            icon={svgIcons.COMMENT_ICON}
            label={t('Comment')}
            size={13}
            onPress={() => whenSignedIn(onComment)}
          >
            {total_comments > 0 && <Text style={styles.count}>{total_comments}</Text>}
          </ActionIcon>
          <View style={styles.gap} />
        </>
      )}
      <ActionIcon
        icon={svgIcons.SHARE_ICON}
        label={t('Share')}
        size={13}
        fill={isShortVideo ? Colors.WHITE : undefined}
        onPress={onShare}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, paddingRight: CustomSpacing(8) },
  // In a small card long counts take their room from the gaps.
  gap: { width: CustomSpacing(24), flexShrink: 1 },
  count: { fontSize: CustomSpacing(11), lineHeight: CustomSpacing(13), color: Colors.CHARCOAL_400 },
});
