import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, OrderInfoBackground, Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { Colors, CustomSpacing, FONT_SIZE, Layout } from '@/theme';

const REFUND_STATES = ['Waiting for Refund Details', 'Refund Requested', 'Refunded'];

interface RefundStatusProps {
  refund_state?: string;
  /** The states that get a banner. */
  refundStatesList?: string[];
  is_partial_refund?: boolean;
  is_refund_done?: boolean;
}

/** The banner has no margins: its host spaces it. */
export function RefundStatusComponent({ refundStatesList = REFUND_STATES, ...refund }: RefundStatusProps) {
  if (!refundStatesList.includes(refund.refund_state ?? '')) return null;

  return (
    <OrderInfoBackground width="100%">
      <Message {...refund} />
    </OrderInfoBackground>
  );
}

function Message({ refund_state, is_partial_refund, is_refund_done }: RefundStatusProps) {
  if (is_refund_done || refund_state === 'Refunded') return <RefundProgress isDone />;
  if (refund_state === 'Refund Requested') return <RefundProgress isDone={false} />;
  if (refund_state !== 'Waiting for Refund Details') return null;

  return is_partial_refund ? (
    <Text style={styles.prompt}>
      Untuk proses pengembalian dana bagi produk yang kosong, silakan ajukan{' '}
      <Text type="popoverLabel">Refund</Text>.
    </Text>
  ) : (
    <Text style={styles.prompt}>
      Maaf, produk yang kamu pesan sedang kosong. Pembayaran akan segera kami kembalikan sepenuhnya. Silakan
      klik <Text type="popoverLabel">"Refund"</Text> untuk proses.
    </Text>
  );
}

export const RefundProgress = ({ isDone }: { isDone: boolean }) => (
  <View style={[orderStyles.row, Layout.flexMid]}>
    {isDone ? (
      <Icon xml={svgIcons.CHECK_GREEN_CIRCLE} width={16} height={16} />
    ) : (
      <Icon xml={svgIcons.SCHEDULE_ICON} fill={Colors.CHINESE_ORANGE} width={16} height={16} />
    )}
    <Text type="textBaseBold" style={isDone ? styles.done : styles.requested}>
      {isDone ? 'Refund succeed' : 'Refund requested'}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  prompt: { fontSize: FONT_SIZE.small, lineHeight: CustomSpacing(20), color: Colors.BLACK_THIN },
  done: { color: Colors.CRAYOLA },
  requested: { color: Colors.CHINESE_ORANGE },
});
