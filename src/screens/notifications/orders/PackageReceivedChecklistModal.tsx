import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { images } from '@/assets';
import { GlobalButton, Image, LoadingOverlay, Text } from '@/components';
import { RECEIPT_CHECKS } from '@/components/order/receipt/ConfirmPackageReceivedModal';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing } from '@/theme';
import { isVietnam } from '@/utils/session';
import { Dialog } from '../Dialog';

interface ChecklistProps {
  onRequestClose: () => void;
  onRequestConfirm: () => void;
}

export const PackageReceivedChecklistModal = observer(
  ({ onRequestClose, onRequestConfirm }: ChecklistProps) => {
    const { loadingConfirmPackageReceived } = useStores().profileStore.orderActions;

    return (
      <Dialog title={t('PACKAGE_RECEIVED_TITLE')} onRequestClose={onRequestClose}>
        <Text style={styles.paragraph}>{t('PACKAGE_RECEIVED_DESCRIPTION')}</Text>
        <View style={styles.checks}>
          <Image
            source={images.NOTIFICATION_SQUARE_RECEIVE}
            resizeMode="cover"
            useLoader={false}
            style={StyleSheet.absoluteFill}
          />
          {RECEIPT_CHECKS.map((check) => (
            <Text key={check} style={[styles.paragraph, styles.check]}>
              • {t(check)}
            </Text>
          ))}
        </View>
        <Text style={styles.paragraph}>
          {t('PACKAGE_RECEIVED_INFO_1')} <Text type="textBaseBold">{t('PACKAGE_RECEIVED_INFO_2')}</Text>
          {isVietnam() ? ' để được hỗ trợ.' : '.'}
        </Text>
        <GlobalButton size="xlarge" isCapitalize={false} label={t('CONFIRM')} onPress={onRequestConfirm} />
        <LoadingOverlay full show={loadingConfirmPackageReceived} />
      </Dialog>
    );
  },
);

const styles = StyleSheet.create({
  paragraph: { lineHeight: CustomSpacing(20) },
  checks: {
    gap: CustomSpacing(4),
    padding: CustomSpacing(16),
    overflow: 'hidden',
    borderRadius: CustomSpacing(4),
  },
  check: { color: Colors.CREATOR_RED },
});
