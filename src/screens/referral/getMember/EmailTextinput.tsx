import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseTextInput, GlobalButton, HStack, Text } from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, FONT_FAMILY } from '@/theme';
import { isValidEmail } from '@/utils/textTests';
import { showErrorToast } from '@/utils/toast';
import { reportEmailInvitation } from '../reportEmailInvitation';

export function EmailTextinput() {
  const { invitations, invitationLists } = useStores().profileStore;
  const [email, setEmail] = useState('');

  // They tell an invitation whose answer gets lost from an earlier one to the same friend.
  function loadEarlier() {
    if (!invitationLists.viaEmail.loaded) void invitationLists.getViaEmailInvitations();
  }

  async function send() {
    if (invitations.sendEmailInvitationLoading) return;
    if (!email) return showErrorToast('Data has not been filled in');
    if (!isValidEmail(email)) return showErrorToast('Alamat email tidak valid');
    if (reportEmailInvitation(await invitations.sendEmailInvitation({ email }))) setEmail('');
  }

  return (
    <View style={styles.box}>
      <Text type="modalHeading">{t('GET_MEMBER_INVITE_EMAIL_TITLE_TEXT')}</Text>
      <HStack gap={CustomSpacing(8)}>
        <BaseTextInput
          accessibilityLabel={t('GET_MEMBER_INVITE_EMAIL_PLACEHOLDER_TEXT')}
          placeholder={t('GET_MEMBER_INVITE_EMAIL_PLACEHOLDER_TEXT')}
          inputMode="email"
          enterKeyHint="send"
          autoCapitalize="none"
          autoCorrect={false}
          value={email}
          style={styles.field}
          onFocus={loadEarlier}
          onChangeText={setEmail}
          onSubmitEditing={send}
        />
        <GlobalButton
          size="large36"
          isCapitalize={false}
          label={t('GET_MEMBER_INVITE_EMAIL_BUTTON_TEXT').toUpperCase()}
          buttonStyle={styles.button}
          onPress={send}
        />
      </HStack>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: CustomSpacing(8),
    padding: CustomSpacing(12),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.WHITE,
  },
  field: {
    flex: 1,
    minWidth: 0,
    paddingVertical: 0,
    paddingHorizontal: CustomSpacing(12),
    borderWidth: 1,
    borderColor: Colors.NEUTRAL_300,
    borderRadius: CustomSpacing(4),
    fontFamily: FONT_FAMILY.LATO_REGULAR,
  },
  button: { paddingHorizontal: CustomSpacing(16) },
});
