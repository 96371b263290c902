import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import { useSignInGate } from '@/hooks/useSignInGate';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CustomSpacing } from '@/theme';
import { HeaderIcon } from './HeaderIcon';

export function SettingHeaderIcon() {
  const navigation = useNavigation();
  return (
    <HeaderIcon
      label={t('Settings')}
      icon={svgIcons.GEAR_ICON}
      width={16.02}
      height={16.43}
      onPress={() => navigation.navigate('SettingScreen')}
    />
  );
}

export function SettingIcon() {
  const navigation = useNavigation();
  return (
    <HeaderIcon
      label={t('Notification settings')}
      icon={svgIcons.ICON_NOTIF_SETTING_ICON}
      onPress={() => navigation.navigate('SettingPreferenceScreen')}
    />
  );
}

export function WishlistIcon() {
  const navigation = useNavigation();
  const gate = useSignInGate('user');
  return (
    <HeaderIcon
      label={t('Wishlist')}
      icon={svgIcons.LOVE_HEADER_ICON}
      width={20}
      height={17}
      style={styles.wishlist}
      onPress={() =>
        gate(() => navigation.navigate('Shop', { screen: 'WishListScreen' }), { tab: 'Profile' })
      }
    />
  );
}

export function RefreshHeaderIcon({ colors }: { colors?: string }) {
  const { shopStore } = useStores();
  return (
    <HeaderIcon
      label={t('Reload')}
      icon={svgIcons.REFRESH_ICON_BLACK}
      width={17}
      fill={colors}
      onPress={() => shopStore.triggerRefreshWebview()}
    />
  );
}

const styles = StyleSheet.create({
  wishlist: { padding: CustomSpacing(1) },
});
