import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { images, svgIcons } from '@/assets';
import { IconButton, Image, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import type { UserProfile } from '@/types/profile';
import { textLengthFormater } from '@/utils/text';

type ShownProfile = Pick<UserProfile, 'image' | 'name' | 'user_name'>;

export function ProfileRow({ profile }: { profile: ShownProfile | null }) {
  const navigation = useNavigation();

  return (
    <View style={styles.row}>
      <Image
        source={{ uri: profile?.image }}
        defaultSource={images.DEFAULT_AVATAR}
        placeholder={images.DEFAULT_AVATAR}
        resizeMode="cover"
        useLoader={false}
        style={styles.avatar}
      />
      <View style={styles.names}>
        <Text type="baseMediumBold" numberOfLines={1} style={styles.name}>
          {textLengthFormater(profile?.name, 20)}
        </Text>
        <Text type="timeLabel">{`@${profile?.user_name || '-'}`}</Text>
      </View>
      <IconButton
        iconSource={svgIcons.EDIT_PENCIL_ICON}
        width={14}
        height={14}
        fill={Colors.BUTTON_RED}
        onPress={() => navigation.navigate('ProfileEditScreen')}
      >
        <Text type="textBaseSmallBold" style={styles.edit}>
          {t('Edit Profile')}
        </Text>
      </IconButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(12),
    padding: CustomSpacing(16),
    borderBottomWidth: 1,
    borderBottomColor: Colors.NEUTRAL_200,
  },
  avatar: {
    width: CustomSpacing(50),
    height: CustomSpacing(50),
    borderWidth: 3,
    borderRadius: CustomSpacing(25),
    borderColor: Colors.FLAMINGO_200,
  },
  names: { flex: 1, gap: CustomSpacing(4) },
  name: { textTransform: 'capitalize' },
  edit: { color: Colors.BUTTON_RED },
});
