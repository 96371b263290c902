import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { LetterGroup } from '@/utils/alphabet';
import { textAt } from '@/utils/records';
import { FilterAlphabet } from '../../filters/FilterAlphabet';
import { FilterCheckboxList } from '../../filters/FilterCheckboxList';
import { FilterPillsSelection } from '../../filters/FilterPillsSelection';
import { SearchFilter } from '../../filters/SearchFilter';
import { matches } from '../../productFilters/picker/choice';

interface PickSectionProps<Item> {
  items: readonly Item[];
  groups: readonly LetterGroup<Item>[];
  labelKeyMap: keyof Item;
  idKeyMap: keyof Item;
  selectedList: readonly string[];
  placeholder: string;
  /** Origins show flags and letter headings, and their "#" narrows where that of brands does not. */
  isCountry?: boolean;
  onPress: (item: Item) => void;
}

/** A searchable, letter-indexed list to tick. A letter narrows what the keyword found. */
export function PickSection<Item extends object>({
  items,
  groups,
  placeholder,
  isCountry,
  onPress,
  ...list
}: PickSectionProps<Item>) {
  const [keyword, setKeyword] = useState('');
  const [letter, setLetter] = useState('');
  const initial = letter === '#' && !isCountry ? '' : letter;
  const found = items.filter((item) => {
    const name = textAt(item, String(list.labelKeyMap));
    return matches(name, { by: 'keyword', text: keyword }) && matches(name, { by: 'letter', text: initial });
  });

  return (
    <View style={styles.section}>
      <SearchFilter placeholder={placeholder} style={styles.inset} onChangeKeyword={setKeyword} />
      {list.selectedList.length > 0 && (
        <FilterPillsSelection
          {...list}
          showActiveOnly
          listData={items}
          style={styles.inset}
          onPress={onPress}
        />
      )}
      <FilterAlphabet listedAlphabet={groups} onSelected={setLetter} />
      <FilterCheckboxList<Item>
        {...list}
        key={`${keyword} ${letter}`}
        data={isCountry && !keyword && !letter ? groups : found}
        title={letter}
        isCountry={isCountry}
        onSelected={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { flex: 1, gap: CustomSpacing(8), paddingTop: CustomSpacing(16) },
  inset: { marginHorizontal: PAGE_MARGIN },
});
