import type { Ref } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { Colors, CustomSpacing, FONT_FAMILY } from '@/theme';
import { listAlphabet } from '@/utils/alphabet';
import { Text } from '../Text/Text';

interface LetterIndexProps {
  ref?: Ref<ScrollView>;
  /** Empty when none is chosen. */
  chosen: string;
  /** The letters that have entries; the others are grey. Without it, none is. */
  listed?: readonly string[];
  /** A grey letter cannot be pressed. */
  disableUnlisted?: boolean;
  /** How the chosen letter stands out. */
  mark?: 'circle' | 'bold';
  style?: StyleProp<ViewStyle>;
  /** Also for the letter already chosen. */
  onPress: (letter: string) => void;
}

/** The row from "#" to "Z" above a `LetterList`. */
export function LetterIndex({
  ref,
  chosen,
  listed,
  disableUnlisted,
  mark = 'circle',
  style,
  onPress,
}: LetterIndexProps) {
  return (
    <ScrollView
      ref={ref}
      horizontal
      role="radiogroup"
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={[styles.row, style]}
    >
      {listAlphabet.map((letter) => {
        const isChosen = letter === chosen;
        const isUnlisted = listed?.includes(letter) === false;
        return (
          <Pressable
            key={letter}
            role="radio"
            aria-checked={isChosen}
            disabled={isUnlisted && disableUnlisted}
            hitSlop={ROOM}
            style={[styles.cell, isChosen && mark === 'circle' && styles.filled]}
            onPress={() => onPress(letter)}
          >
            <Text
              type="childCategories"
              style={[styles.letter, isUnlisted && styles.unlisted, isChosen && styles[mark]]}
            >
              {letter}
            </Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

// Half the way to the next letter.
const ROOM = { top: 12, bottom: 12, left: 8, right: 8 };

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  cell: {
    minWidth: CustomSpacing(20),
    minHeight: CustomSpacing(20),
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: CustomSpacing(10),
    marginHorizontal: CustomSpacing(8),
    borderRadius: 100,
  },
  filled: { backgroundColor: Colors.FLAMINGO },
  letter: { color: Colors.BLACK_NEUTRAL_900 },
  unlisted: { color: Colors.CHARCOAL_500 },
  circle: { color: Colors.WHITE },
  bold: { fontFamily: FONT_FAMILY.LATO_BOLD },
});
