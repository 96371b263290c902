import { StackActions } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { LoadFailure, SkeletonPlaceholderCustom, Text } from '@/components';
import { useDevicePosition } from '@/hooks/useDevicePosition';
import { useStableCallback } from '@/hooks/useStableCallback';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import type { NearMeGroup, OfflineStore } from '@/types/offlineStore';
import { formatDistance } from '@/utils/distance';
import { CityGroups } from './list/CityGroups';
import { StoreCard } from './list/StoreCard';
import { NoStoreFound, StoreSearch } from './list/StoreSearch';
import { matchingGroups } from './list/storeRules';

interface PickerProps {
  all: NearMeGroup[] | null;
  keyword: string;
  setKeyword: (keyword: string) => void;
  onPick: (store: OfflineStore) => void;
}

function Picker({ all, keyword, setKeyword, onPick }: PickerProps) {
  const groups = useMemo(() => matchingGroups(all ?? [], keyword), [all, keyword]);

  return (
    <>
      <StoreSearch
        hideCrossIcon
        value={keyword}
        searchIcon={svgIcons.SIMPLE_SEARCH_ICON}
        onKeywordChange={setKeyword}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
        <CityGroups
          groups={groups}
          countText={(count) => `${count} Stores`}
          renderStore={(store) => (
            <StoreCard data={store} distanceText={formatDistance} handleStorePress={onPick} />
          )}
        />
        {groups.length === 0 && keyword !== '' && (
          <NoStoreFound>
            {t('Maaf, pencarian Tavrine Store dengan kata kunci “')}
            <Text type="textBaseBold">{keyword}</Text>
            {t('” tidak ditemukan')}.
          </NoStoreFound>
        )}
      </ScrollView>
    </>
  );
}

export const SelectStoreScreen = observer(({ navigation, route }: ScreenProps<'SelectStoreScreen'>) => {
  const { availableStoreList: stores } = useStores();
  const { position } = useDevicePosition();
  // Kept here, since the list is loaded once more when the position is known.
  const [keyword, setKeyword] = useState('');

  const load = useStableCallback(async () => {
    const outcome = await stores.getStoresNearMe(position ? { filter: position } : {});
    // A list without distances is better than none.
    if (outcome.status === 'rejected' && position && !stores.storesNearMeData)
      await stores.getStoresNearMe({});
  });
  useEffect(() => void load(), [load, position]);

  useEffect(
    () =>
      navigation.addListener('blur', () => {
        // Going back blurs it too, and must not close the page below as well.
        const isOnTop = navigation.getState().routes.at(-1)?.key === route.key;
        if (isOnTop && !stores.currentStore) navigation.dispatch(StackActions.pop());
      }),
    [navigation, route.key, stores],
  );

  function pick(store: OfflineStore) {
    stores.setCurrentStore(store);
    if (navigation.isFocused()) navigation.goBack();
  }

  return (
    <View style={styles.screen}>
      {stores.loadingStoreNearMe && <SkeletonPlaceholderCustom type="storeList" />}
      {!stores.loadingStoreNearMe &&
        (stores.storesNearMeError && !stores.storesNearMeData ? (
          <LoadFailure onRetry={load} />
        ) : (
          <Picker all={stores.storesNearMeData} {...{ keyword, setKeyword }} onPick={pick} />
        ))}
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  list: { paddingBottom: CustomSpacing(40) },
});
