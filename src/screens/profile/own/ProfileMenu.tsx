import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Text } from '@/components';
import { PROFILE_CARD } from '@/components/profile/cardStyle';
import { t } from '@/i18n';
import { CustomSpacing, Layout } from '@/theme';
import { withoutLoneWord } from '@/utils/text';

const SHORTCUTS = [
  { name: 'Wishlist', icon: svgIcons.WISHLIST_MENU_PROFILE, screen: 'WishListScreen' },
  { name: 'Our Store', icon: svgIcons.OUR_STORE_MENU_PROFILE, screen: 'OurStoreScreen' },
  { name: 'Help Center', icon: svgIcons.SUPPORT_MENU_PROFILE, screen: 'HelpCenterScreen' },
  { name: 'Get Member', icon: svgIcons.GET_MEMBER_MENU_PROFILE, screen: 'GetMemberScreen' },
] as const;

export function ProfileMenu() {
  const navigation = useNavigation();

  return (
    <View style={[PROFILE_CARD, Layout.flexRow]}>
      {SHORTCUTS.map(({ name, icon, screen }) => (
        <Pressable key={name} role="link" style={styles.entry} onPress={() => navigation.navigate(screen)}>
          <Icon xml={icon} width={32} height={32} />
          <Text type="textBaseSmallBold" style={styles.label}>
            {withoutLoneWord(t(name))}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { flex: 1, alignItems: 'center', gap: CustomSpacing(6) },
  label: { textAlign: 'center' },
});
