import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { t } from '@/i18n';
import { links } from '@/platform/links';
import { Colors, CustomSpacing } from '@/theme';
import type { Order } from '@/types/order';
import { mapAddress } from '@/utils/mapAddress';
import { parseAddress } from '@/utils/postalAddress';
import { showErrorToast } from '@/utils/toast';
import { isPickup } from '../orderRules';
import { Section } from './Section';

export const DeliveryAddress = ({ data }: { data: Order }) =>
  isPickup(data) ? <PickupStore order={data} /> : <Recipient order={data} />;

function Recipient({ order }: { order: Order }) {
  const { name, contact_person, phone, postal_code, ...place } = order.shipping?.delivery_address ?? {};
  const isEvent = order.order_type === 'On Sale' && order.is_event;

  return (
    <Section title={t(isEvent ? 'Home Delivery' : 'Delivery Address')} isEvent={isEvent}>
      <View style={styles.lines}>
        <View style={[orderStyles.row, styles.wrapping]}>
          {name ? (
            <Text numberOfLines={1} style={[orderStyles.caption, styles.pill]}>
              {name}
            </Text>
          ) : null}
          <Text type="textBaseBold" numberOfLines={1} style={orderStyles.shrink}>
            {contact_person}
          </Text>
          {phone ? <Text style={orderStyles.grey}>{`·  ${phone}`}</Text> : null}
        </View>
        <Text style={orderStyles.paragraph}>
          {[parseAddress(place), postal_code].filter(Boolean).join(' ')}
        </Text>
      </View>
    </Section>
  );
}

function PickupStore({ order }: { order: Order }) {
  const { name, address, latitude, longitude } = order.shipping?.pick_up_store ?? {};
  const openMap = () =>
    links
      .open(mapAddress({ latitude: Number(latitude), longitude: Number(longitude) }))
      .catch(() => showErrorToast('Failed to open'));

  return (
    <Section title="Pickup Store" isEvent={order.is_event}>
      <View style={styles.lines}>
        <Text type="textBaseBold">{name}</Text>
        <Text style={orderStyles.paragraph}>{address}</Text>
        {latitude && longitude ? (
          <Pressable role="link" hitSlop={12} style={styles.link} onPress={openMap}>
            <Text type="brandLabel" style={orderStyles.red}>
              {t('Get Direction').toUpperCase()}
            </Text>
          </Pressable>
        ) : null}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  lines: { gap: CustomSpacing(8) },
  wrapping: { flexWrap: 'wrap' },
  pill: {
    paddingVertical: CustomSpacing(2),
    paddingHorizontal: CustomSpacing(8),
    overflow: 'hidden',
    borderRadius: CustomSpacing(10),
    backgroundColor: Colors.ROSSIE_200,
  },
  link: { alignSelf: 'flex-start' },
});
