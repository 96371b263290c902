import { StyleSheet, View } from 'react-native';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import type { UserProfile } from '@/types/profile';
import { capitalizeFirstLetterEachWord } from '@/utils/text';
import { ExpertRoleBadge, UserLevelBadge } from '../../badges/userBadges';
import { ImageProfile } from '../../ImageProfile/ImageProfile';
import { Text } from '../../Text/Text';
import { BannerProfile } from './BannerProfile';
import { ClampedBio } from './ClampedBio';
import { FollowCounts } from './FollowCounts';
import { SocialMedList } from './SocialMedList';

interface ProfileBioProps {
  data: UserProfile;
  /** False on another user's profile. */
  isCanEdit?: boolean;
}

export function ProfileBio({ data, isCanEdit = true }: ProfileBioProps) {
  const { is_expert_reviewer: isExpert, user_level: userLevel, expert_role, bio } = data;

  return (
    <View>
      <BannerProfile
        {...{ isExpert, userLevel }}
        source={data.expert_profile_banner}
        hideIcon={!isCanEdit}
        editable
        selectGallery={false}
      />
      <View style={styles.body}>
        <ImageProfile isProfile image={data.image} isExpertReviewer={isExpert} userLevel={userLevel} />
        <View style={styles.identity}>
          <Text role="heading" type="baseMediumBold" numberOfLines={1}>
            {capitalizeFirstLetterEachWord(data.name)}
          </Text>
          <View style={Layout.flexRow}>
            {isExpert && expert_role ? (
              <ExpertRoleBadge label={expert_role} labelStyle={styles.role} />
            ) : (
              <UserLevelBadge small userLevel={userLevel} />
            )}
          </View>
        </View>
        <FollowCounts data={data} />
        {bio ? <ClampedBio bio={bio} /> : null}
        <SocialMedList data={data.social ?? undefined} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: {
    gap: CustomSpacing(12),
    marginTop: CustomSpacing(-41),
    paddingHorizontal: PAGE_MARGIN,
    paddingBottom: CustomSpacing(16),
    pointerEvents: 'box-none',
  },
  identity: { gap: CustomSpacing(6) },
  role: { color: Colors.WHITE, textTransform: 'uppercase' },
});
