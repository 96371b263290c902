import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { images } from '@/assets';
import { GlobalButton, Image, LoadingOverlay, Overlay, SheetHeader, Text } from '@/components';
import { RECEIPT_CHECKS } from '@/components/order/receipt/ConfirmPackageReceivedModal';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import { unlessDoubleTap } from '@/utils/doubleTap';
import { isVietnam } from '@/utils/session';

interface ChecklistProps {
  onRequestClose: () => void;
  onRequestConfirm: () => void;
}

export const PackageReceivedChecklistModal = observer(
  ({ onRequestClose, onRequestConfirm }: ChecklistProps) => {
    const { loadingConfirmPackageReceived } = useStores().profileStore.orderActions;

    return (
      <Overlay onRequestClose={onRequestClose}>
        <View style={styles.card}>
          <SheetHeader
            compact={false}
            title={t('PACKAGE_RECEIVED_TITLE').toUpperCase()}
            titleStyle={styles.title}
            titleBackgroundStyle={styles.header}
            onClose={onRequestClose}
          />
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
          <GlobalButton
            size="xlarge"
            isCapitalize={false}
            label={t('CONFIRM')}
            onPress={unlessDoubleTap(onRequestConfirm)}
          />
          <LoadingOverlay full show={loadingConfirmPackageReceived} />
        </View>
      </Overlay>
    );
  },
);

const styles = StyleSheet.create({
  card: {
    width: '92%',
    gap: CustomSpacing(16),
    padding: CustomSpacing(16),
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.WHITE,
  },
  header: { padding: 0 },
  title: { fontSize: FONT_SIZE.regular },
  paragraph: { lineHeight: CustomSpacing(20) },
  checks: {
    gap: CustomSpacing(4),
    padding: CustomSpacing(16),
    overflow: 'hidden',
    borderRadius: CustomSpacing(4),
  },
  check: { color: Colors.CREATOR_RED },
});
