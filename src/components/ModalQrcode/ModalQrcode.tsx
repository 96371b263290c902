import { observer } from 'mobx-react-lite';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import { BaseModal } from '../BaseModal/BaseModal';
import { SheetCloseButton } from '../BaseModal/SheetCloseButton';
import type { SheetHandle } from '../BaseModal/types';
import { QrCode } from '../QrCode/QrCode';
import { Spacer } from '../Spacer/Spacer';
import { Text } from '../Text/Text';

interface ModalQrcodeProps {
  visible: Ref<SheetHandle>;
  /** The close button; the owner dismisses the sheet. */
  onClose: () => void;
}

/** The member's user name as a code for a store's cashier. */
export const ModalQrcode = observer(({ visible, onClose }: ModalQrcodeProps) => {
  const userName = useStores().authStore.user?.user_name ?? '';

  return (
    <BaseModal
      innerRef={visible}
      enableDynamicSizing
      scrollable
      applyKeyboardAvoidingView={false}
      bounces={false}
    >
      <View style={styles.content}>
        <SheetCloseButton onPress={onClose} />
        <Text role="heading" style={styles.title}>
          {t('my_kivo_id')}
        </Text>
        <Text type="textBaseBold" style={styles.userName}>
          @{userName}
        </Text>
        {userName ? <QrCode value={userName} size={250} style={styles.code} /> : null}
        <Text type="textBaseBold" style={styles.note}>
          {t('show_qr_text')}
        </Text>
      </View>
      <Spacer bottomSafeAreaHeight />
    </BaseModal>
  );
});

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: CustomSpacing(8), padding: CustomSpacing(16) },
  title: { fontSize: FONT_SIZE.medium, textAlign: 'center' },
  userName: { fontSize: FONT_SIZE.xlarge, color: Colors.BUTTON_RED, textAlign: 'center' },
  code: {
    marginVertical: CustomSpacing(12),
    padding: CustomSpacing(20),
    borderWidth: 1,
    borderRadius: CustomSpacing(8),
    borderColor: Colors.NEUTRAL_300,
  },
  note: { paddingHorizontal: CustomSpacing(24), textAlign: 'center' },
});
