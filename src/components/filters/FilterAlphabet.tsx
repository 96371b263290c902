/*
 * Lets the user narrow a list by one letter and remembers the letter itself, so the parent learns
 * of changes but cannot set it.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { LetterIndex } from '../LetterList/LetterIndex';

interface FilterAlphabetProps {
  listedAlphabet?: readonly { title: string }[] | null;
  /** The empty text when the chosen letter is pressed again. */
  onSelected: (letter: string) => void;
  style?: StyleProp<ViewStyle>;
}

export function FilterAlphabet({ listedAlphabet, onSelected, style }: FilterAlphabetProps) {
  const [chosen, setChosen] = useState('');

  function toggle(letter: string) {
    // Pressing B reports B, and pressing B again reports the empty text.
    const next = letter === chosen ? '' : letter;
    setChosen(next);
    onSelected(next);
  }

  return (
    <LetterIndex
      chosen={chosen}
      listed={listedAlphabet?.map(({ title }) => title) ?? []}
      style={style}
      onPress={toggle}
    />
  );
}
