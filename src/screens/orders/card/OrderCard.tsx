import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { BeautyTroviaTag, DashedLine, EventTag, Image, Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { t } from '@/i18n';
import { CustomSpacing, Layout } from '@/theme';
import type { Order } from '@/types/order';
import type { OrderProduct } from '@/types/orderProduct';
import { refundStateOf } from '@/utils/orderLookups';
import { isRefundAbandoned, isRefundDone } from '../orderRules';
import { PayBefore, PreOrderMessage } from '../parts/notices';
import { OrderCode } from '../parts/OrderCode';
import { Price } from '../parts/Price';
import { RefundStatusComponent } from '../refund/RefundStatusComponent';
import { CardActions, type CardCommand } from './CardActions';

interface OrderCardProps {
  data: Order;
  selectedTab: string;
  act: (command: CardCommand, order: Order) => void;
}

export const OrderCard = memo(({ data, selectedTab, act }: OrderCardProps) => {
  const navigation = useNavigation();
  const { _id: id, kivo_state: kivoState, shipping, products: [first] = [] } = data;

  function openDetail() {
    const tracking =
      shipping && 'can_track_order' in shipping ? { canTrackOrder: Boolean(shipping.can_track_order) } : null;
    navigation.navigate('OrderDetailScreen', { id, kivoState, selectedTab, ...tracking });
  }

  return (
    <View testID={`order ${id}`} style={styles.card}>
      {/* Not an accessible element itself, or a screen reader could not reach the button that copies the code. */}
      <Pressable accessible={false} tabIndex={-1} style={orderStyles.blocks} onPress={openDetail}>
        <OrderCode data={data} />
        <Pressable role="link" style={orderStyles.blocks} onPress={openDetail}>
          {data.is_event && <EventTag />}
          <PayBefore order={data} />
          {!isRefundAbandoned(data) && (
            <RefundStatusComponent
              refund_state={refundStateOf(data)}
              is_partial_refund={data.is_partial_refund}
              is_refund_done={isRefundDone(data)}
            />
          )}
          {data.is_beauty_trovia && <BeautyTroviaTag />}
          <PreOrderMessage line={first} />
          {first && <OrderedProduct line={first} />}
          <ProductPriceDetails order={data} />
        </Pressable>
      </Pressable>
      <CardActions order={data} act={(command) => act(command, data)} />
    </View>
  );
});

const OrderedProduct = ({ line }: { line: OrderProduct }) => (
  <View style={[orderStyles.ends, line.is_refunded && orderStyles.dimmed]}>
    <Image source={{ uri: line.images?.[0]?.url }} useCDN style={orderStyles.thumbnail} />
    <View style={Layout.flex}>
      <View style={orderStyles.ends}>
        <Text style={[orderStyles.brand, orderStyles.shrink]}>{line.brand?.name}</Text>
        {line.is_refunded && <Text style={[orderStyles.caption, orderStyles.red]}>Sold Out</Text>}
      </View>
      <Text style={orderStyles.paragraph}>{line.name}</Text>
    </View>
  </View>
);

function ProductPriceDetails({ order }: { order: Order }) {
  const count = order.products?.length ?? 0;

  return (
    <View style={styles.totals}>
      <DashedLine />
      <View style={orderStyles.ends}>
        <Text type="timeLabel">{`${count} ${t(count > 1 ? 'products' : 'product').toLowerCase()}`}</Text>
        <Text style={[orderStyles.paragraph, orderStyles.shrink]}>
          {t('Total Price')} :{' '}
          <Text type="textBaseBold" style={orderStyles.red}>
            <Price amount={order.total_paid ?? 0} points={order.is_beauty_trovia ? order.total_point : 0} />
          </Text>
        </Text>
      </View>
      <DashedLine />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: CustomSpacing(12), padding: CustomSpacing(16), paddingTop: CustomSpacing(20) },
  totals: { gap: CustomSpacing(12) },
});
