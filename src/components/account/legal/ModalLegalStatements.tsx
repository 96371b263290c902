import { reaction } from 'mobx';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import type { UserProfile } from '@/types/profile';
import { BaseModal } from '../../BaseModal/BaseModal';
import { useSheet } from '../../BaseModal/useSheet';
import { CheckBox } from '../../CheckBox/CheckBox';
import { GlobalButton } from '../../GlobalButton/GlobalButton';
import { Spacer } from '../../Spacer/Spacer';
import { Text } from '../../Text/Text';
import { formStyles } from '../formStyles';
import { ChangedTermsNotice } from './ChangedTermsNotice';
import { PolicyLinks } from './PolicyLinks';

const DECLARATION =
  'Dengan menekan tombol di bawah ini, saya menyatakan telah membaca dan menyetujui Syarat dan Ketentuan Kebijakan Privasi yang berlaku di Tavrine.';

// An ended session is given what anybody may see of her: no contact data, and no word about her consent.
const isOwnRecord = ({ email, phone_no }: UserProfile) => Boolean(email || phone_no);

/** Holds a member outside Vietnam until they agree to the current terms. Mounted once, above every screen. */
export function ModalLegalStatements() {
  const { authStore, profileStore } = useStores();
  const sheet = useSheet();

  useEffect(() => {
    const { own } = profileStore;
    return reaction(
      () => ({ profile: own.getProfileResponse, loading: own.getProfileLoading, country: authStore.country }),
      ({ profile, loading, country }) => {
        if (loading) return;
        // Profile completion asks for the consent itself.
        const isExcused =
          !profile ||
          !isOwnRecord(profile) ||
          profile.is_agree_to_legal_statements ||
          profile.is_fb_registered_pending;
        if (isExcused || country === 'Vietnam') sheet.close();
        else sheet.present();
      },
      { fireImmediately: true },
    );
  }, [authStore, profileStore, sheet]);

  function agree() {
    sheet.close();
    void profileStore.settings.confirmLegalStatement();
  }

  return (
    <PolicyLinks>
      {(openers) => (
        <BaseModal
          innerRef={sheet.ref}
          enableDynamicSizing
          scrollable
          disablePandown
          disableBackdropPress
          disableHardwareBackPress
          footerButton={() => <Declaration onAgree={agree} />}
        >
          <ChangedTermsNotice {...openers} />
        </BaseModal>
      )}
    </PolicyLinks>
  );
}

function Declaration({ onAgree }: { onAgree: () => void }) {
  const [ticked, setTicked] = useState(false);
  return (
    <View style={styles.footer}>
      <View style={styles.declaration}>
        <CheckBox checked={ticked} onChange={setTicked} accessibilityLabel={DECLARATION} />
        <Text style={[formStyles.smallPrint, Layout.flex]}>{DECLARATION}</Text>
      </View>
      <GlobalButton size="large32" label="Saya Setuju" disabled={!ticked} onPress={onAgree} />
      <Spacer bottomSafeAreaHeight />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { paddingHorizontal: PAGE_MARGIN, backgroundColor: Colors.LAVENDER_BLUSH_4 },
  declaration: { flexDirection: 'row', gap: CustomSpacing(4), paddingVertical: CustomSpacing(12) },
});
