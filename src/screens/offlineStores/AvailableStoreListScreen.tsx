import { FlashList } from '@shopify/flash-list';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { GridSpinner, LoadFailure, StoreAvailabilityBadge, Text } from '@/components';
import { TYPE_STOCK_BADGE } from '@/components/offlineStores/StoreAvailabilityBadge';
import { useInheritedTopic } from '@/hooks/useOwnTopic';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, dimensions, Layout, PAGE_MARGIN } from '@/theme';
import type { OfflineStore } from '@/types/offlineStore';
import { getAvailableStoreStatus, getStorePickupStatus } from '@/utils/storeStock';
import { StoreDistance } from './list/StoreCard';
import { NARROW_SCREEN, NoStoreFound, StoreSearch } from './list/StoreSearch';
import { anyContains } from './list/storeRules';

const isNarrowAndroid = Platform.OS === 'android' && dimensions.screenWidth <= NARROW_SCREEN;

const roundedDistance = (km: number) => `${km.toFixed(1).replace('.', ',')} km`;

const StoreRow = ({ store }: { store: OfflineStore }) => (
  <View role="listitem" style={styles.row}>
    <Text type="textBaseBold" numberOfLines={1}>
      {store.name}
    </Text>
    <View style={Layout.flexRowCenter}>
      <View style={styles.distance}>
        <StoreDistance km={store.distance} format={roundedDistance} />
      </View>
      <StoreAvailabilityBadge small type={getAvailableStoreStatus(store)} style={Layout.flex} />
      {getStorePickupStatus(store) && (
        <StoreAvailabilityBadge small type={TYPE_STOCK_BADGE.STORE_PICKUP} style={Layout.flex} />
      )}
    </View>
  </View>
);

export const AvailableStoreListScreen = observer(() => {
  const { availableStoreList } = useStores();
  // The product page's below, even after a look at another one.
  const availability = useInheritedTopic(availableStoreList, 'availability');
  const { getAvailableStoreResponse: stores, getAvailableStoreLoading: isLoading, reload } = availability;
  const [keyword, setKeyword] = useState('');

  function withoutRows() {
    if (!stores && reload) return isLoading ? <GridSpinner /> : <LoadFailure onRetry={reload} />;
    return (
      <NoStoreFound icon={svgIcons.ICON_BRAND_NOT_FOUND}>
        {t('Maaf, pencarian Tavrine Store dengan kata kunci “')}
        <Text type="textBaseBold">{keyword}</Text>
        {t('” tidak ditemukan')}
      </NoStoreFound>
    );
  }

  return (
    <View style={styles.screen}>
      <StoreSearch
        value={keyword}
        searchIconSize={23}
        placeholderLength={isNarrowAndroid ? 40 : undefined}
        onKeywordChange={setKeyword}
      />
      <FlashList
        data={stores?.filter(({ name }) => anyContains([name], keyword)) ?? []}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => <StoreRow store={item} />}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
        ListEmptyComponent={withoutRows()}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  list: { paddingBottom: CustomSpacing(32) },
  row: {
    gap: CustomSpacing(8),
    marginHorizontal: PAGE_MARGIN,
    paddingVertical: CustomSpacing(16),
    borderBottomWidth: 1,
    borderColor: Colors.NEUTRAL_200,
  },
  distance: { width: '25%' },
});
