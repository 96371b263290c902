import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { GlobalButton, LoadFailure, Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CustomSpacing } from '@/theme';
import type { OrderDateFilter } from '@/types/orderRequests';
import { OrderStorePickup } from '../pickup/OrderStorePickup';
import { CompleteBeautyBanner } from './CompleteBeautyBanner';
import { OrderSearchBar } from './OrderSearchBar';
import { ALL_TAB } from './orderTabs';
import type { OrderListing } from './useMyOrders';

const isRecent = ({ name }: OrderDateFilter) => name === '30 Days' || name === '3 Months';

export const OrderListHeader = observer(
  ({ listing, onFilter }: { listing: OrderListing; onFilter: () => void }) => {
    const { account } = useStores().profileStore;
    const { orders, orderSearch, tab, pickups } = listing;
    const dates = orderSearch.selectedDateFilter;
    const { beauty, interest } = account.userBeautyProfileData ?? {};
    // Only a search leaves the pickup orders out of its count.
    const matches = [orders.getOrderCountResponse, orders.searching ? pickups?.length : 0];
    const count = matches.reduce((sum, part) => (sum == null || part == null ? null : sum + part), 0);

    return (
      <View>
        {tab === ALL_TAB && (
          <OrderSearchBar keyword={orderSearch.searchKeyword} onChange={listing.search} onFilter={onFilter} />
        )}
        {dates && (
          <View style={[orderStyles.ends, styles.count]}>
            <Text
              style={[orderStyles.paragraph, orderStyles.shrink]}
            >{`${count === null ? 'Orders' : `${count} orders`} placed in the ${isRecent(dates) ? 'last ' : ''}${dates.name}`}</Text>
            <GlobalButton type="ghost" label={t('reset')} onPress={() => listing.filterByDate(null)} />
          </View>
        )}
        {(beauty?.length === 0 || interest?.length === 0) && (
          <CompleteBeautyBanner style={tab !== ALL_TAB && styles.underTabs} />
        )}
        {pickups && pickups.length > 0 && <OrderStorePickup storePickupData={pickups} />}
        {listing.arePickupsMissing && orders.pager.items.length > 0 && (
          <LoadFailure onRetry={listing.refresh} />
        )}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  count: { paddingLeft: CustomSpacing(16), paddingRight: CustomSpacing(8), paddingBottom: CustomSpacing(8) },
  underTabs: { marginTop: CustomSpacing(16) },
});
