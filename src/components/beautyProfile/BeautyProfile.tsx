import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import type { BeautyTagGroup } from '@/types/beauty';
import { useSheet } from '../BaseModal/useSheet';
import { CompleteBeautyProfileCard } from '../beautyInvitations/CompleteBeautyProfileCard';
import { GlobalButton } from '../GlobalButton/GlobalButton';
import { PROFILE_CARD } from '../profile/cardStyle';
import { Text } from '../Text/Text';
import { BeautyList, tagsOf } from './BeautyList';
import { ModalBeautyProfile } from './ModalBeautyProfile';

interface BeautyProfileProps {
  beautyProfile?: readonly BeautyTagGroup[];
  /** False on another user's profile. */
  isCanEdit?: boolean;
  /** An empty profile then shows the invitation to fill it. */
  authenticated?: boolean;
}

const SHOWN = 5;

export function BeautyProfile({ beautyProfile, isCanEdit = true, authenticated }: BeautyProfileProps) {
  const navigation = useNavigation();
  const sheet = useSheet();

  if (!beautyProfile?.length) {
    return authenticated ? (
      <View style={styles.invitation}>
        <CompleteBeautyProfileCard isCanEdit={isCanEdit} />
      </View>
    ) : null;
  }

  return (
    <View style={styles.card}>
      <View style={Layout.flexRowBetween}>
        <Text role="heading" type="baseMediumBold">
          {t('Beauty profile')}
        </Text>
        {isCanEdit && (
          <GlobalButton
            size="medium"
            label={t('UPDATE')}
            onPress={() => navigation.navigate('ProfileEditScreen', { tab: 'Beauty Profile' })}
          />
        )}
      </View>
      {isCanEdit && (
        <Text type="timeLabel">
          {t('Gimana kondisi kulit & rambutmu? Yuk, update & dapatkan rekomendasi beauties sesuai profilmu.')}
        </Text>
      )}
      <BeautyList
        tags={tagsOf(beautyProfile).slice(0, SHOWN)}
        onSeeMore={beautyProfile.length > SHOWN ? sheet.present : undefined}
      />
      <ModalBeautyProfile sheet={sheet} data={beautyProfile} />
    </View>
  );
}

const styles = StyleSheet.create({
  invitation: { marginHorizontal: PAGE_MARGIN, marginBottom: CustomSpacing(16) },
  card: { ...PROFILE_CARD, gap: CustomSpacing(8) },
});
