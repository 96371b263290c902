import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSignInGate } from '@/hooks/useSignInGate';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { ProductReview } from '@/types/review';
import { getTimeDifferenceFormat } from '@/utils/dateUtils';
import { ExpertRoleBadge, UserLevelBadge } from '../../badges/userBadges';
import { ImageProfile } from '../../ImageProfile/ImageProfile';
import { Text } from '../../Text/Text';
import { authorOf } from '../reviewRecord';
import { SkinTypeLabels } from './SkinTypeLabels';

interface ProfileSectionProps {
  data: Pick<ProductReview, 'owner' | 'user' | 'created_at'>;
  /** The author's tier in place of their skin types. */
  showUserLabel?: boolean;
  isDisabled?: boolean;
  /** The author is the signed-in user. */
  isGoToProfile?: boolean;
  useLoader?: boolean;
}

export function ProfileSection({
  data,
  showUserLabel,
  isDisabled,
  isGoToProfile,
  useLoader,
}: ProfileSectionProps) {
  const navigation = useNavigation();
  const whenSignedIn = useSignInGate();
  const author = authorOf(data);

  function openProfile() {
    if (isGoToProfile) return navigation.navigate('Profile', { screen: 'ProfileScreen' });
    whenSignedIn(() =>
      navigation.navigate('UserProfileScreen', {
        title: author?.name,
        userID: author?.id,
        userName: author?.user_name,
      }),
    );
  }

  function labels() {
    if (author?.is_expert_reviewer) return <ExpertRoleBadge label={author.expert_role} style={styles.role} />;
    if (showUserLabel) return <UserLevelBadge small userLevel={author?.user_level} />;
    return <SkinTypeLabels labels={author?.skin_types ?? data.user?.skin_types} />;
  }

  // The block takes the taps but the name is the link, which leaves the pop-over's button within a screen reader's reach.
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      style={styles.block}
      onPress={isDisabled ? undefined : openProfile}
    >
      <ImageProfile
        size="small"
        image={author?.image}
        userLevel={author?.user_level}
        isExpertReviewer={author?.is_expert_reviewer}
        useLoader={useLoader}
      />
      <View style={styles.lines}>
        <View style={styles.firstLine}>
          <Text role={isDisabled ? undefined : 'link'} type="userTitle" numberOfLines={1} style={styles.name}>
            {author?.name}
          </Text>
          <Text type="timeLabel">{getTimeDifferenceFormat(data.created_at)}</Text>
        </View>
        {labels()}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  name: { flex: 1, lineHeight: CustomSpacing(20) },
  block: { flexDirection: 'row', gap: CustomSpacing(8), paddingHorizontal: PAGE_MARGIN },
  lines: { flex: 1, justifyContent: 'center', gap: CustomSpacing(4) },
  firstLine: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(8) },
  role: { paddingVertical: CustomSpacing(3) },
});
