import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalButton, Icon, LoadFailure, Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { t } from '@/i18n';
import { CustomSpacing } from '@/theme';
import { resetToShopHome } from '@/utils/shopHome';
import type { OrderListing } from './useMyOrders';

/** In place of the rows. Only when both lists are known to be empty does it say so. */
export const NoOrders = observer(({ listing }: { listing: OrderListing }) => {
  const navigation = useNavigation();
  const { orders, orderSearch, pickups } = listing;

  if (orders.getMyOrderDataError || listing.arePickupsMissing) return <LoadFailure onRetry={listing.retry} />;
  if (!orders.getMyOrdersData || orderSearch.orderClearSearchLoading || pickups?.length !== 0) return null;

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
});
