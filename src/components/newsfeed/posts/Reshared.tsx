import { StyleSheet, View } from 'react-native';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { NewsfeedPost } from '@/types/newsfeed';
import { Avatar } from '../../Avatar/Avatar';
import { Text } from '../../Text/Text';

interface ResharedProps {
  reshareFolloweeActors: NewsfeedPost['reshare_followee_actors'];
  resharedText?: string;
}

/** Names the first of the followed users who reshared a post. */
export function Reshared({ reshareFolloweeActors, resharedText = 'reshared this article' }: ResharedProps) {
  const actor = reshareFolloweeActors?.[0];
  if (!actor) return null;
  return (
    <View style={styles.row}>
      <Avatar user={actor} size={20} />
      <Text type="textBaseSmallBold" numberOfLines={1} style={styles.name}>
        {actor.name}
      </Text>
      <Text type="timeLabel">{resharedText}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(6),
    paddingHorizontal: PAGE_MARGIN,
    paddingBottom: CustomSpacing(12),
  },
  name: { maxWidth: '40%' },
});
