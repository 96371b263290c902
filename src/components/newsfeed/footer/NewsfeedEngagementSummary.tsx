import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSignInGate } from '@/hooks/useSignInGate';
import { Colors, CustomSpacing, Layout, touchSlop } from '@/theme';
import type { NewsfeedPost } from '@/types/newsfeed';
import { Avatar } from '../../Avatar/Avatar';
import { Text } from '../../Text/Text';
import { commentsText, likesText } from './postRules';

interface NewsfeedEngagementSummaryProps {
  data: Pick<NewsfeedPost, '_id' | 'likes'>;
  totalLikes?: number;
  totalComments?: number;
}

export function NewsfeedEngagementSummary({
  data,
  totalLikes = 0,
  totalComments = 0,
}: NewsfeedEngagementSummaryProps) {
  const navigation = useNavigation();
  const whenSignedIn = useSignInGate('user');
  const openLikers = () => navigation.navigate('LikesScreen', { id: data._id, totalLikes });

  return (
    <View style={styles.summary}>
      <Pressable
        role="link"
        accessibilityLabel={likesText(totalLikes)}
        hitSlop={touchSlop(44, 24)}
        style={styles.likers}
        onPress={() => whenSignedIn(openLikers, { sendGoBack: true, tab: 'Profile' })}
      >
        {data.likes?.slice(0, 3).map(({ _id, user }) => (
          <Avatar key={_id} user={user} size={20} />
        ))}
        {totalLikes > 0 && <Text style={styles.count}>{likesText(totalLikes)}</Text>}
      </Pressable>
      {totalComments > 0 && <Text style={styles.count}>{commentsText(totalComments)}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { ...Layout.flexRowBetween, paddingVertical: CustomSpacing(8) },
  likers: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(3) },
  count: { fontSize: CustomSpacing(12), color: Colors.CHARCOAL_400 },
});
