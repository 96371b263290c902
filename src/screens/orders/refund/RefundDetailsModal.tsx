import { StyleSheet, View } from 'react-native';
import { BaseModal, Divider, type Sheet } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { changeTo } from '@/components/order/tracking/timeline';
import { CustomSpacing } from '@/theme';
import type { Order } from '@/types/order';
import { dateAndTimeFormat } from '@/utils/dateUtils';
import { formatPriceCurrency } from '@/utils/price';
import { isRefundSubmitted } from '../orderRules';
import { DetailRow } from '../parts/DetailRow';
import { RefundContact } from '../parts/notices';
import { Section } from '../sections/Section';
import { RefundProgress } from './RefundStatusComponent';
import { refundStyles } from './refundStyles';

export function RefundDetailsModal({
  sheet,
  data,
  refundState,
}: {
  sheet: Sheet;
  data: Order;
  refundState?: string;
}) {
  const history = data.is_partial_refund ? data.partial_refund_status_histories : data.state_histories;
  const isRefunded = refundState === 'Refunded';

  function getDateFromStatus(name: string) {
    const date = changeTo(name, history)?.created_at;
    return date && dateAndTimeFormat(date, 'DD MMM YYYY | HH.mm');
  }
  const refundDate = isRefunded && getDateFromStatus('Refunded');

  return (
    <BaseModal
      innerRef={sheet.ref}
      enableDynamicSizing
      bottomSafeAreaHeight
      headerParams={{ title: 'REFUND DETAIL', titleStyle: refundStyles.sheetTitle }}
      onClose={sheet.close}
    >
      <View style={[orderStyles.sheetBody, styles.summary]}>
        <DetailRow label="Status">
          {isRefundSubmitted(refundState) && <RefundProgress isDone={isRefunded} />}
        </DetailRow>
        <DetailRow label="Request Date">{getDateFromStatus('Refund Requested') || '-'}</DetailRow>
        {refundDate ? <DetailRow label="Refund Date">{refundDate}</DetailRow> : null}
        <DetailRow label="Total Refund">{formatPriceCurrency(data.refund_amount)}</DetailRow>
      </View>
      <Divider size={6} />
      <Section title="Bank Detail">
        <DetailRow label="Nama Bank">{data.refund_detail?.bank_name}</DetailRow>
        <DetailRow label="Nomor rekening">{data.refund_detail?.account_number}</DetailRow>
        <DetailRow label="Nama pemilik rekening">{data.refund_detail?.account_name}</DetailRow>
      </Section>
      <View style={orderStyles.sheetBody}>
        <RefundContact />
      </View>
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  summary: { paddingBottom: CustomSpacing(16) },
});
