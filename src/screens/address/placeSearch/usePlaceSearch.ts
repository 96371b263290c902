import { CommonActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useStores } from '@/stores/useStores';
import type { PlaceResult } from '@/types/maps';
import type { ScreenProps } from '@/types/navigation';
import { debounce } from '@/utils/debounce';

const TYPING_PAUSE_MS = 500;
const APPLY_DELAY_MS = 300;

export function usePlaceSearch({ navigation }: ScreenProps<'SearchAddressScreen'>) {
  const { pinPoint } = useStores().checkoutStore;
  const [query, setQuery] = useState('');
  const [selected, select] = useState<PlaceResult | null>(null);

  useEffect(() => pinPoint.resetAddressSuggestions(), [pinPoint]);

  function onSubmitSuggestions(text: string) {
    setQuery(text);
    debounce(() => {
      void pinPoint.getAddressSuggestions(text);
      select(null);
    }, TYPING_PAUSE_MS);
  }

  const retry = () => void pinPoint.getAddressSuggestions(query);

  function clearTextInput() {
    setQuery('');
    // Through the shared timer, which drops a search that still waits.
    debounce(pinPoint.resetAddressSuggestions);
  }

  // A map takes only its first region, so the one under this screen is built anew. The form or checkout below stays.
  function reopenMap() {
    if (!navigation.isFocused()) return;
    const routes = navigation
      .getState()
      .routes.slice(0, -1)
      .map(({ key, name, params }) => ({ name, params, key: name === 'PinPointScreen' ? undefined : key }));
    navigation.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
  }

  function onApplyLocation() {
    pinPoint.setTempAddressPinPoint(selected);
    debounce(reopenMap, APPLY_DELAY_MS);
  }

  return {
    query,
    places: pinPoint.getAddressSuggestionsResponse,
    isSearching: pinPoint.getAddressSuggestionsLoading,
    hasFailed: pinPoint.getAddressSuggestionsError !== null,
    retry,
    selected,
    onSubmitSuggestions,
    clearTextInput,
    select,
    onApplyLocation,
  };
}
