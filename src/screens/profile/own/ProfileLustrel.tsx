import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Text } from '@/components';
import { PROFILE_CARD } from '@/components/profile/cardStyle';
import { t } from '@/i18n';
import { Colors, CustomSpacing, dimensions, Layout } from '@/theme';
import type { UserProfile } from '@/types/profile';
import { getUserLevelAsset, getUserLevelText } from '@/utils/tiers';

export function ProfileLustrel({ data: { user_level, points } }: { data: UserProfile }) {
  const navigation = useNavigation();

  return (
    <Pressable role="link" style={styles.card} onPress={() => navigation.navigate('KivoLustrelScreen')}>
      <View style={[styles.half, styles.tier]}>
        <Icon xml={getUserLevelAsset(user_level).badge} width={24} height={24} />
        <View style={styles.texts}>
          <Text type="timeLabel">{t('Lustrel')}</Text>
          <Icon xml={getUserLevelText(user_level)} width={65} height={18} />
        </View>
      </View>
      <View style={[styles.half, Layout.flex]}>
        <Icon xml={svgIcons.TAVRINE_POINT_ICON} width={24} height={24} />
        <View style={styles.texts}>
          <Text type="timeLabel">{t('Kivo Point')}</Text>
          <Text type="baseMediumBold" style={styles.points}>
            {points?.count ?? 0}
          </Text>
        </View>
      </View>
      <Icon xml={svgIcons.CHEVRON_RIGHT_ICON} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { ...PROFILE_CARD, flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(12) },
  half: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(8) },
  tier: {
    minWidth: dimensions.screenWidth / 3,
    paddingRight: CustomSpacing(12),
    borderRightWidth: 1,
    borderRightColor: Colors.NEUTRAL_300,
  },
  texts: { gap: CustomSpacing(2) },
  points: { color: Colors.AMARANTH_PURPLE },
});
