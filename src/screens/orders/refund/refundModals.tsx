import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { BaseModal, GlobalButton, Icon, Overlay, type Sheet, Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { Modal } from '@/platform/Modal';
import { Colors, CustomSpacing, FONT_SIZE, Layout } from '@/theme';
import { unlessDoubleTap } from '@/utils/doubleTap';
import { RefundDetails, type RefundDetailsProps } from './RefundDetails';
import { refundStyles } from './refundStyles';

export const RefundDetailsConfirmationModal = ({
  sheet,
  onConfirm,
  ...details
}: RefundDetailsProps & { sheet: Sheet; onConfirm: () => void }) => (
  <BaseModal
    innerRef={sheet.ref}
    enableDynamicSizing
    bottomSafeAreaHeight
    headerParams={{ title: 'KONFIRMASI', titleStyle: refundStyles.sheetTitle }}
    onClose={sheet.close}
  >
    <View style={orderStyles.sheetBody}>
      <Text style={orderStyles.paragraph}>Pastikan kembali data yang kamu masukkan sudah benar.</Text>
      <RefundDetails {...details} />
      <View style={orderStyles.row}>
        <GlobalButton flex type="secondary" size="large36" label="Batal" onPress={sheet.close} />
        <GlobalButton flex size="large36" label="Sudah benar" onPress={unlessDoubleTap(onConfirm)} />
      </View>
    </View>
  </BaseModal>
);

export const BankVerificationFailedModal = ({ visible, close }: { visible: boolean; close: () => void }) => (
  <Overlay isVisible={visible}>
    <View style={styles.card}>
      <Text role="heading" type="decorativeBadge" style={styles.oops}>
        oops!
      </Text>
      <Icon xml={svgIcons.REQUEST_FAILED_ICON} width={100} height={100} style={Layout.flexCenter} />
      <Text style={orderStyles.paragraph}>
        Data akun Bank yang kamu masukkan kurang tepat. Silakan cek kembali dan pastikan data tersebut sudah
        benar sesuai dengan buku tabungan kamu.
      </Text>
      <GlobalButton type="outline" size="xlarge" label="OK" onPress={close} />
    </View>
  </Overlay>
);

const OVALS = [
  { size: 35, left: 20, top: 24 },
  { size: 13, left: 238, top: 30 },
  { size: 23, left: 232, top: 136 },
  { size: 143, left: 71, top: 20 },
];

export const RefundProcessingModal = ({ isVisible }: { isVisible: boolean }) => (
  <Modal statusBarTranslucent visible={isVisible} onRequestClose={() => undefined}>
    <View style={styles.page}>
      <Text role="heading" style={refundStyles.title}>
        Processing Refund
      </Text>
      <View style={styles.picture}>
        {OVALS.map(({ size, left, top }) => (
          <View
            key={size}
            style={[Layout.positionAbsolute, { left: CustomSpacing(left), top: CustomSpacing(top) }]}
          >
            <Icon xml={svgIcons.OVAL_FULL_ICON} width={size} height={size} />
          </View>
        ))}
        <View>
          <Icon xml={svgIcons.REFUND_PROCESSING_ICON} width={130} height={130} />
        </View>
      </View>
      <Text style={styles.wait}>Mohon menunggu, pengajuan Refund kamu sedang diproses.</Text>
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  card: {
    width: '95%',
    gap: CustomSpacing(24),
    padding: CustomSpacing(16),
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.WHITE,
  },
  oops: { fontSize: FONT_SIZE.fontSize13, letterSpacing: 2, textTransform: 'uppercase' },
  page: {
    flex: 1,
    alignItems: 'center',
    gap: CustomSpacing(30),
    paddingTop: CustomSpacing(140),
    backgroundColor: Colors.WHITE,
  },
  picture: { ...Layout.flexCenterMid, width: CustomSpacing(286), height: CustomSpacing(183) },
  wait: {
    width: CustomSpacing(286),
    textAlign: 'center',
    fontSize: FONT_SIZE.fontSize18,
    letterSpacing: 0.5,
  },
});
