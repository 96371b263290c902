import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalButton, Icon, Spacer, Text, Ticket } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { restartTabs } from '@/components/payment/paymentRoad';
import { Modal } from '@/platform/Modal';
import { Colors, CustomSpacing, FONT_FAMILY, FONT_SIZE, Layout } from '@/theme';
import type { Order } from '@/types/order';
import { dateAndTimeFormat } from '@/utils/dateUtils';
import { formatPriceCurrency } from '@/utils/price';
import { DetailRow } from '../parts/DetailRow';

export function ConfirmPaymentSuccessModal({
  isVisible,
  data,
  close,
}: {
  isVisible: boolean;
  data: Order;
  close: () => void;
}) {
  const navigation = useNavigation();

  function checkStatus() {
    close();
    restartTabs(navigation, {
      name: 'OrderDetailScreen',
      params: { id: data._id, kivoState: data.kivo_state },
    });
  }

  function continueShopping() {
    close();
    // Nothing may lead back to a form that has been sent.
    restartTabs(navigation);
  }

  return (
    <Modal statusBarTranslucent visible={isVisible} onRequestClose={() => undefined}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Spacer topSafeAreaHeight />
        <Text role="heading" style={styles.title}>
          Thank you for your purchase
        </Text>
        <Icon xml={svgIcons.SHOPPING_COMPLETE_IOCN} width={245} height={131} style={Layout.flexCenter} />
        <Text type="textBaseBold" style={styles.subtitle}>
          Get ready!
        </Text>
        <Text style={[orderStyles.paragraph, orderStyles.centred]}>
          Yuk, nyalakan notifikasi di devicemu & cek email untuk dapatkan update mengenai pesanan kamu!
        </Text>
        <Ticket>
          <DetailRow label="Nomor Pesanan">{data.reference_code}</DetailRow>
          <DetailRow label="Tanggal Konfirmasi">
            {dateAndTimeFormat(data.updated_at, 'DD MMM YYYY')}
          </DetailRow>
          <DetailRow label="Total Pesanan">{formatPriceCurrency(data.total_paid)}</DetailRow>
          <DetailRow label="Metode Pembayaran">{`Transfer ${data.payment_method?.tavrine?.bank_name ?? ''}`}</DetailRow>
        </Ticket>
        <GlobalButton size="large36" label="CHECK ORDER STATUS" onPress={checkStatus} />
        <GlobalButton
          type="outline"
          size="large36"
          label="CONTINUE SHOPPING"
          buttonStyle={styles.white}
          onPress={continueShopping}
        />
        <Spacer bottomSafeAreaHeight />
      </ScrollView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.LAVENDER_BLUSH_6 },
  content: { gap: CustomSpacing(16), padding: CustomSpacing(32) },
  title: { textAlign: 'center', fontFamily: FONT_FAMILY.DM_SERIF_DISPLAY, fontSize: CustomSpacing(34) },
  subtitle: { textAlign: 'center', fontSize: FONT_SIZE.fontSize18 },
  white: { backgroundColor: Colors.WHITE },
});
