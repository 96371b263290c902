import { StyleSheet, View } from 'react-native';
import { BaseModal, GlobalButton, type Sheet, Text, WarningNote } from '@/components';
import { t } from '@/i18n';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';

interface DeleteAccountModalProps {
  sheet: Sheet;
  isLoading: boolean;
  confirm: () => void;
}

export const DeleteAccountModal = ({ sheet, isLoading, confirm }: DeleteAccountModalProps) => (
  <BaseModal
    innerRef={sheet.ref}
    enableDynamicSizing
    bottomSafeAreaHeight
    isLoading={isLoading}
    headerParams={{ title: t('Delete Account Inquiry') }}
    onClose={sheet.close}
  >
    <View style={styles.body}>
      <WarningNote
        text={t(
          'After account confirm to delete, account data will be permanently deleted and unable to recover.',
        )}
      />
      <Text>{t('Are you sure to delete your account?')}</Text>
      <View style={styles.buttons}>
        <GlobalButton flex type="outline" size="xlarge" label={t('Delete Account')} onPress={confirm} />
        <GlobalButton flex size="xlarge" label={t('Cancel Delete Account')} onPress={sheet.close} />
      </View>
    </View>
  </BaseModal>
);

const styles = StyleSheet.create({
  body: { gap: CustomSpacing(8), paddingHorizontal: PAGE_MARGIN },
  buttons: { flexDirection: 'row', gap: CustomSpacing(12), marginTop: CustomSpacing(16) },
});
