import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { KeyboardSafeView, SheetFooterButton } from '@/components';
import { Colors } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { PlaceResults } from './PlaceResults';
import { PlaceSearchBar } from './PlaceSearchBar';
import { usePlaceSearch } from './usePlaceSearch';

export const SearchAddressScreen = observer((props: ScreenProps<'SearchAddressScreen'>) => {
  const { onSubmitSuggestions, clearTextInput, onApplyLocation, ...results } = usePlaceSearch(props);

  return (
    <KeyboardSafeView style={styles.page}>
      <PlaceSearchBar query={results.query} onSearch={onSubmitSuggestions} onClear={clearTextInput} />
      <View style={styles.results}>
        <PlaceResults {...results} />
      </View>
      <SheetFooterButton label="Apply" disabled={!results.selected} onPress={onApplyLocation} />
    </KeyboardSafeView>
  );
});

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.WHITE },
  results: {
    flex: 1,
    overflow: 'hidden',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.NEUTRAL_300,
  },
});
