/*
 * Draws a list of tick boxes, with letter groups where the data has them, for any kind of item.
 * The caller names the fields that hold the label and the id, and `LetterList` calls `renderRow`
 * for the items. A press goes out through `onSelected`, and the tick appears when the caller
 * passes a new `selectedList`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors, CustomSpacing, FONT_FAMILY, FONT_SIZE, Layout, PAGE_MARGIN } from '@/theme';
import type { LetterGroup } from '@/utils/alphabet';
import { textAt } from '@/utils/records';
import { CheckBox } from '../CheckBox/CheckBox';
import { Image } from '../Image/Image';
import { LetterList } from '../LetterList/LetterList';
import { Text } from '../Text/Text';

interface FilterCheckboxListProps<Item> {
  data: readonly (Item | LetterGroup<Item>)[];
  /** The ticked items' `idKeyMap` values. */
  selectedList: readonly unknown[];
  /**
   * `NoInfer` keeps the key names from shaping `Item`, so the type comes from the data and a
   * misspelt key is a type error.
   */
  labelKeyMap: keyof NoInfer<Item>;
  idKeyMap: keyof NoInfer<Item>;
  onSelected: (item: Item) => void;
  title?: string;
  /** Rows show the item's `flag`. */
  isCountry?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shows the caller's selection and reports presses; it ticks nothing by itself. */
export function FilterCheckboxList<Item extends object>({
  data,
  selectedList,
  labelKeyMap,
  idKeyMap,
  onSelected,
  title,
  isCountry,
  style,
}: FilterCheckboxListProps<Item>) {
  function renderRow(item: Item) {
    // Compares without conversion, so the id 5 is not found in a list that holds '5'. Objects
    // match only if they are the same object.
    const isTicked = selectedList.includes(item[idKeyMap]);
    // A missing label becomes empty text instead of the word "undefined", while a label of 0 is
    // still shown as "0".
    const label = String(item[labelKeyMap] ?? '');
    return (
      <CheckBox
        checked={isTicked}
        accessibilityLabel={label}
        size={16}
        spacerSize={CustomSpacing(8)}
        hitSlop={0}
        containerStyle={styles.row}
        onChange={() => onSelected(item)}
      >
        {isCountry && <Image source={{ uri: textAt(item, 'flag') }} resizeMode="cover" style={styles.flag} />}
        <Text type="decorativeLight" style={styles.label}>
          {label}
        </Text>
      </CheckBox>
    );
  }

  // An empty title is left out like a missing one, so no blank heading takes up room.
  return (
    <View style={[Layout.flex, style]}>
      {title ? (
        <Text role="heading" type="textBaseBold" style={styles.title}>
          {title}
        </Text>
      ) : null}
      <LetterList<Item> data={data} renderItem={renderRow} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginLeft: CustomSpacing(16), marginBottom: CustomSpacing(16), fontSize: FONT_SIZE.medium },
  row: {
    paddingVertical: CustomSpacing(10),
    paddingHorizontal: PAGE_MARGIN,
    borderTopWidth: 1,
    borderTopColor: Colors.NEUTRAL_300,
  },
  flag: {
    width: CustomSpacing(22),
    height: CustomSpacing(22),
    marginRight: CustomSpacing(8),
    borderRadius: CustomSpacing(11),
  },
  label: {
    flex: 1,
    fontFamily: FONT_FAMILY.LATO_REGULAR,
    fontSize: FONT_SIZE.regular,
    lineHeight: CustomSpacing(18.44),
    letterSpacing: 1,
    textTransform: 'uppercase',
    color: Colors.BLACK_NEUTRAL_900,
  },
});
