import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { observable, reaction } from 'mobx';
import { useCallback, useEffect, useState } from 'react';
import { useStores } from '@/stores/useStores';

/**
 * For an observer: the keyword of the search in this tab. The store holds one keyword for the whole app, which a
 * search in another tab replaces; this one comes back to it with the screen.
 */
export function useTabKeyword() {
  const { search } = useStores().shopStore;
  const navigation = useNavigation();
  const [own] = useState(() => observable.box(search.searchKeyword));

  useEffect(
    () =>
      reaction(
        () => search.searchKeyword,
        (keyword) => {
          if (navigation.getParent()?.isFocused() ?? true) own.set(keyword);
        },
        // The screen may have begun with another one.
        { fireImmediately: true },
      ),
    [search, navigation, own],
  );
  useFocusEffect(useCallback(() => search.updateSearchKeyword(own.get()), [search, own]));

  return own.get();
}
