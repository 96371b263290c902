import { StackActions, useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { type TextKey, t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import type { UserProfile } from '@/types/profile';
import { formatShortHandCount } from '@/utils/counts';
import { Text } from '../../Text/Text';

interface CountAndTitleProps {
  count: number;
  /** With "%s". */
  title: TextKey;
  onPress: () => void;
}

const CountAndTitle = ({ count, title, onPress }: CountAndTitleProps) => (
  <Pressable role="link" hitSlop={12} onPress={onPress}>
    <Text style={styles.title}>
      <Text type="textBaseBold">{`${formatShortHandCount(count)} `}</Text>
      {t(title).replace('%s', '').trim()}
    </Text>
  </Pressable>
);

export function FollowCounts({ data }: { data: UserProfile }) {
  const navigation = useNavigation();
  const following = data.followee_count ?? 0;
  const followers = data.follower_count ?? 0;

  function open(isFromFollowing: boolean, maxData: number) {
    const title = t(isFromFollowing ? 'Following %s' : 'Follower %s').replace(
      '%s',
      `(${formatShortHandCount(maxData)})`,
    );
    navigation.dispatch(
      StackActions.push('FollowListScreen', { maxData, userID: data._id, isFromFollowing, title }),
    );
  }

  return (
    <View style={styles.row}>
      <CountAndTitle count={following} title="Following %s" onPress={() => open(true, following)} />
      <View style={styles.divider} />
      <CountAndTitle
        count={followers}
        title={followers > 1 ? 'Followers %s' : 'Follower %s'}
        onPress={() => open(false, followers)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(12) },
  divider: { width: 1, height: CustomSpacing(14), backgroundColor: Colors.NEUTRAL_300 },
  title: { color: Colors.CHARCOAL_400 },
});
