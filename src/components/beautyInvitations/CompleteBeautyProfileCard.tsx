import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';
import { images } from '@/assets';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, Layout } from '@/theme';
import { Image } from '../Image/Image';
import { Text } from '../Text/Text';

interface CompleteBeautyProfileCardProps {
  isCanEdit?: boolean;
  /** From "Review" the completion form leads back to the Review tab, else to the profile. */
  screen?: string;
}

export function CompleteBeautyProfileCard({ isCanEdit, screen }: CompleteBeautyProfileCardProps) {
  const navigation = useNavigation();
  const { own } = useStores().profileStore;

  function complete() {
    const profile = own.getProfileResponse;
    if (!profile) return;
    navigation.navigate(
      'ProfileEditScreen',
      profile.milestone?.includes('completed_profile')
        ? { tab: 'Beauty Profile' }
        : { source: screen === 'Review' ? 'ReviewScreen' : 'ProfileScreen' },
    );
  }

  return (
    <View style={styles.raised}>
      <LinearGradient colors={[Colors.WHITE, Colors.LAVENDER_BLUSH_400]} style={styles.card}>
        <Image source={images.BG_COMPLETE_BP_PINK} useLoader={false} style={styles.decoration} />
        <View style={[Layout.flexRowBetween, styles.header]}>
          <Text type="userTitle" style={Layout.flex}>
            {t('Lengkapi Beauty Profile')}
          </Text>
          {isCanEdit && (
            <Pressable role="link" hitSlop={12} onPress={complete}>
              <Text type="textBaseSmallBold" style={styles.link}>
                {t('COMPLETE_NOW')}
              </Text>
            </Pressable>
          )}
        </View>
        <Text type="textBaseSmall">
          {t('KIVO_POINT1_V2')}
          <Text type="textBaseSmallBold">{t('KIVO_POINT2_V2')}</Text>
          {t('KIVO_POINT3_V2')}
        </Text>
      </LinearGradient>
    </View>
  );
}

const RADIUS = CustomSpacing(8);

const styles = StyleSheet.create({
  raised: { borderRadius: RADIUS, backgroundColor: Colors.WHITE, boxShadow: `0 1px 4px ${Colors.BLACK_20}` },
  card: { gap: CustomSpacing(8), padding: CustomSpacing(12), borderRadius: RADIUS, overflow: 'hidden' },
  decoration: { position: 'absolute', top: 0, right: 0, width: CustomSpacing(72), height: CustomSpacing(72) },
  header: { gap: CustomSpacing(8) },
  link: { color: Colors.BUTTON_RED },
});
