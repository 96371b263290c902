import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import { ConfirmDialog, Divider, LoadingOverlay, Page, Text, useSheet } from '@/components';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { t } from '@/i18n';
import { device } from '@/platform/device';
import { useStores } from '@/stores/useStores';
import { CONTENT_WIDTH, CustomSpacing } from '@/theme';
import { isVietnam } from '@/utils/session';
import { resetToShopHome } from '@/utils/shopHome';
import { shownOnce } from '@/utils/shownOnce';
import { DeleteAccountModal } from './DeleteAccountModal';
import { MenuSection } from './MenuSection';
import { ProfileRow } from './ProfileRow';

export const SettingScreen = observer(() => {
  const navigation = useNavigation();
  const rootNavigation = useRootNavigation();
  const { authStore, profileStore } = useStores();
  const { own, settings } = profileStore;
  const deletion = useSheet();
  const [isAskingToLogOut, setAskingToLogOut] = useState(false);

  async function signOut() {
    setAskingToLogOut(false);
    await authStore.logout();
    resetToShopHome(rootNavigation);
    await shownOnce.tierHint.forget();
  }

  async function deleteAccount() {
    const user = own.getProfileResponse?._id ?? authStore.user?._id;
    if (!user) return;
    const { status } = await settings.deleteAccountData({ user });
    if (status !== 'fulfilled') return;
    deletion.close();
    await signOut();
  }

  const about = (
    <MenuSection label={t('About Tavrine')} onPress={() => navigation.navigate('AboutTavrineScreen')} />
  );

  return (
    <Page>
      <ScrollView>
        <ProfileRow profile={own.getProfileResponse ?? authStore.user} />
        <MenuSection
          label={t('Change Password')}
          onPress={() => navigation.navigate('ChangePasswordScreen')}
        />
        <MenuSection
          label={t('Shipping Address')}
          onPress={() => navigation.navigate('ShippingAddressScreen')}
        />
        <MenuSection
          label={t('Email Newsletter')}
          onPress={() => navigation.navigate('EmailNewsletterScreen')}
        />
        {isVietnam() && about}
        <Divider size={8} />
        <MenuSection label={t('Help_Center')} onPress={() => navigation.navigate('HelpCenterScreen')} />
        {!isVietnam() && about}
        <MenuSection label={t('Delete Account Inquiry')} onPress={deletion.present} />
        <MenuSection
          label={t('Logout')}
          icon={svgIcons.LOGOUT_ICON}
          onPress={() => setAskingToLogOut(true)}
        />
        <Divider size={8} />
        <Text
          type="timeLabel"
          style={styles.version}
        >{`Version: ${device.appVersion} (${device.build})\n${t('You’re on latest version')}`}</Text>
      </ScrollView>
      <ConfirmDialog
        isVisible={isAskingToLogOut}
        title={t('Log out')}
        message={t('Apakah kamu yakin ingin keluar dari aplikasi ini?')}
        actionLabel={t('Log out')}
        dismissLabel={t('Cancel')}
        container={styles.dialog}
        onAction={signOut}
        onDismiss={() => setAskingToLogOut(false)}
      />
      <DeleteAccountModal
        sheet={deletion}
        isLoading={settings.deleteAccountLoading}
        confirm={deleteAccount}
      />
      <LoadingOverlay full show={authStore.signOut.logoutInProgress} />
    </Page>
  );
});

const styles = StyleSheet.create({
  version: { padding: CustomSpacing(16), lineHeight: CustomSpacing(18), textAlign: 'center' },
  dialog: { width: CONTENT_WIDTH, borderRadius: CustomSpacing(8) },
});
