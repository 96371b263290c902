import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalButton, Icon, IconButton, Overlay, Text } from '@/components';
import { t } from '@/i18n';
import { CONTENT_WIDTH, Colors, CustomSpacing, Layout } from '@/theme';
import { formatPriceCurrency } from '@/utils/price';

interface RemainingPaymentVoucherModalProps {
  isVisible: boolean;
  /** The total may be about to change. */
  isWaiting: boolean;
  /** The part of the voucher that the order leaves unused. */
  remainder: number;
  placeOrder: () => void;
  addMore: () => void;
  onRequestClose: () => void;
}

export const RemainingPaymentVoucherModal = ({
  isVisible,
  isWaiting,
  remainder,
  placeOrder,
  addMore,
  onRequestClose,
}: RemainingPaymentVoucherModalProps) => (
  <Overlay isVisible={isVisible} onRequestClose={onRequestClose}>
    <View style={styles.card}>
      <View style={Layout.flexRowBetween}>
        <Text role="heading" type="modalHeading">
          {t('CONFIRMATION').toUpperCase()}
        </Text>
        <IconButton
          accessibilityLabel={t('Close')}
          iconSource={svgIcons.CLOSE_ICON}
          onPress={onRequestClose}
        />
      </View>
      <Icon xml={svgIcons.REMAINING_PAYMENT_VOUCHER} width={140} height={94} style={styles.picture} />
      <Text style={styles.message}>
        {t('HI_VESSA')}
        <Text type="textBaseBold">{formatPriceCurrency(remainder)}</Text>
        {t('HI_VESSA2')}
      </Text>
      <View style={styles.buttons}>
        <GlobalButton flex type="outline" size="xlarge" label={t('ADD MORE')} onPress={addMore} />
        <GlobalButton flex size="xlarge" label={t('Place Order')} disabled={isWaiting} onPress={placeOrder} />
      </View>
    </View>
  </Overlay>
);

const styles = StyleSheet.create({
  card: {
    gap: CustomSpacing(16),
    width: CONTENT_WIDTH,
    padding: CustomSpacing(16),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.WHITE,
  },
  picture: { alignSelf: 'center' },
  message: { lineHeight: CustomSpacing(20), textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: CustomSpacing(12) },
});
