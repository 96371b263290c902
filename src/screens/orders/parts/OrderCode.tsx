import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Bold, Icon, Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { t } from '@/i18n';
import { CustomSpacing, Layout } from '@/theme';
import type { Order } from '@/types/order';
import { copyToClipboard } from '@/utils/clipboard';
import { dateAndTimeFormat } from '@/utils/dateUtils';
import { isVietnam } from '@/utils/session';
import { isPickup } from '../orderRules';
import { OrderStatus } from './OrderStatus';

interface OrderCodeProps {
  data: Order;
  hideCopy?: boolean;
  hideOrderStatus?: boolean;
  referenceCodeAndDateSpace?: number;
}

function sourceOf(order: Order) {
  if (order.is_beauty_trovia) return 'Got from Beauty Trovia';
  if (order.is_freebies) return 'Got from Activity';
  if (isPickup(order)) return order.shipping?.pick_up_store?.name;
  return order.order_type === 'Offline Store' ? order.store?.name : 'Tavrine';
}

export function OrderCode({
  data,
  hideCopy,
  hideOrderStatus,
  referenceCodeAndDateSpace = 3,
}: OrderCodeProps) {
  const { reference_code: code = '', kivo_state, state } = data;
  const date = dateAndTimeFormat(data.created_at, isVietnam() ? 'DD/MM/YYYY, HH:mm' : 'DD MMM YYYY HH:mm');

  return (
    <View style={{ gap: CustomSpacing(referenceCodeAndDateSpace) }}>
      <View style={orderStyles.ends}>
        <Pressable
          role="button"
          hitSlop={12}
          disabled={hideCopy}
          style={styles.line}
          onPress={() => copyToClipboard(code, t('Order ID copied'))}
        >
          <Text type="productId">{code}</Text>
          {!hideCopy && <Icon xml={svgIcons.COPY_ICON} width={18} height={18} />}
        </Pressable>
        {!hideOrderStatus && (
          <OrderStatus label={kivo_state || (state?.name === 'Refunded' ? state.name : null)} />
        )}
      </View>
      <View style={styles.line}>
        <Text style={[orderStyles.caption, orderStyles.grey, orderStyles.shrink]}>
          {date} · <Bold>{sourceOf(data)}</Bold>
        </Text>
        {data.is_freebies && <Icon xml={svgIcons.ACTIVITY_ICON} width={12} height={12} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { ...Layout.flexRowCenter, gap: CustomSpacing(4) },
});
