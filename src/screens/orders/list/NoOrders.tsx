import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { ErrorPlaceholder, GlobalButton, Icon, Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CustomSpacing } from '@/theme';
import { resetToShopHome } from '@/utils/shopHome';
import type { OrderListing } from './useMyOrders';

export const NoOrders = observer(({ listing }: { listing: OrderListing }) => {
  const navigation = useNavigation();
  const { orders, orderSearch, pickupOrders } = useStores().profileStore;
  const isAwaited =
    !orders.getMyOrdersData ||
    orderSearch.orderClearSearchLoading ||
    pickupOrders.getSelfPickupfromStoreDataLoading;

  if (orders.getMyOrderDataError || (orders.searching && pickupOrders.searchError))
    return <ErrorPlaceholder onPressButton={listing.retry} style={styles.error} />;
  if (isAwaited || listing.pickups.length > 0) return null;

  return orderSearch.searchKeyword ? (
    <View style={styles.block}>
      <Icon xml={svgIcons.API_ERROR_NOT_FOUND} width={70} height={62} />
      <Text type="baseBold16Label">{t('no_order_found')}</Text>
      <Text style={[orderStyles.centred, orderStyles.grey]}>
        {t('We cant find any order matching your search')}
      </Text>
    </View>
  ) : (
    <View style={styles.block}>
      <Icon xml={svgIcons.NO_ORDER_FOUND} width={64} height={64} />
      <Text style={[orderStyles.centred, orderStyles.grey]}>{t('Belum ada data riwayat pembelian.')}</Text>
      <GlobalButton
        size="large36"
        label={t('SHOP_NOW')}
        buttonStyle={orderStyles.wideButton}
        onPress={() => resetToShopHome(navigation)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: CustomSpacing(16),
    paddingTop: CustomSpacing(72),
    paddingHorizontal: CustomSpacing(32),
  },
  error: { top: 0, paddingTop: CustomSpacing(72) },
});
