import { svgIcons } from '@/assets';
import { useSignInGate } from '@/hooks/useSignInGate';
import { t } from '@/i18n';
import { useSheet } from '../../BaseModal/useSheet';
import { ModalQrcode } from '../../ModalQrcode/ModalQrcode';
import { HeaderIcon } from './HeaderIcon';

export function QRHeaderIcon() {
  const gate = useSignInGate('user');
  const sheet = useSheet();

  return (
    <>
      <HeaderIcon
        label={t('My QR code')}
        icon={svgIcons.QR_ICON}
        width={17.14}
        onPress={() => gate(sheet.present, { tab: 'Profile', sendGoBack: true })}
      />
      <ModalQrcode visible={sheet.ref} onClose={sheet.close} />
    </>
  );
}
