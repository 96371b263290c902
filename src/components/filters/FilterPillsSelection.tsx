import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { CustomSpacing } from '@/theme';
import { Spacer } from '../Spacer/Spacer';
import { PillsItem } from './PillsItem';

interface FilterPillsSelectionProps<Item> {
  listData?: readonly Item[] | null;
  /** The selected items' `idKeyMap` values. */
  selectedList?: readonly unknown[];
  labelKeyMap: keyof Item;
  idKeyMap: keyof Item;
  onPress: (item: Item) => void;
  showActiveOnly?: boolean;
  isCapitalizeFirstLetter?: boolean;
  /** A gap after the last pill, in design units. */
  endSpacer?: number | false;
  style?: StyleProp<ViewStyle>;
}

export function FilterPillsSelection<Item>({
  listData,
  selectedList = [],
  labelKeyMap,
  idKeyMap,
  onPress,
  showActiveOnly,
  isCapitalizeFirstLetter,
  endSpacer,
  style,
}: FilterPillsSelectionProps<Item>) {
  const isSelected = (item: Item) => selectedList.includes(item[idKeyMap]);
  const items = showActiveOnly ? listData?.filter(isSelected) : listData;

  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={[styles.row, style]}
    >
      {items?.map((item) => (
        <PillsItem
          key={String(item[idKeyMap])}
          label={String(item[labelKeyMap] ?? '')}
          isSelected={isSelected(item)}
          isCapitalizeFirstLetter={isCapitalizeFirstLetter}
          onPress={() => onPress(item)}
        />
      ))}
      {endSpacer ? <Spacer width={CustomSpacing(endSpacer)} /> : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
});
