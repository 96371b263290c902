import { StyleSheet, View } from 'react-native';
import { BannerProfile, Text } from '@/components';
import { t } from '@/i18n';
import type { ProfileImages } from '@/stores/profile/own/profileImages';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { ProfileFormState } from '../useProfileForm';
import { EditProfilePicture } from './EditProfilePicture';
import { ExpertImageCover } from './ExpertImageCover';

export function ProfilePictures({ form, withCaption }: { form: ProfileFormState; withCaption: boolean }) {
  const { profile, imageData, changeImages } = form;
  const addressOf = (picture: ProfileImages['cover']) =>
    typeof picture === 'string' ? picture : picture?.filepath;
  const avatar = (
    <EditProfilePicture
      profile={profile}
      image={imageData.profile ?? profile.image}
      onUpdateImage={(picture) => changeImages({ profile: picture })}
    />
  );

  if (!profile.is_expert_reviewer) {
    return (
      <View style={styles.centred}>
        <View>{avatar}</View>
        {withCaption && <Text type="timeLabel">{t('Ganti Foto')}</Text>}
      </View>
    );
  }

  return (
    <>
      <BannerProfile
        isExpert
        editable
        userLevel={profile.user_level}
        source={addressOf(imageData.banner) ?? profile.expert_profile_banner}
        onUpdateImage={(banner) => changeImages({ banner })}
      />
      <View style={styles.overBanner}>
        {avatar}
        <Text type="timeLabel">*max image size 5MB</Text>
      </View>
      <ExpertImageCover
        image={addressOf(imageData.cover) ?? profile.meet_your_expert_banner}
        onUpdateImage={(cover) => changeImages({ cover })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', gap: CustomSpacing(8), paddingTop: CustomSpacing(16) },
  overBanner: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginTop: CustomSpacing(-48),
    paddingHorizontal: PAGE_MARGIN,
    pointerEvents: 'box-none',
  },
});
