import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { StyleSheet } from 'react-native';
import { Colors, CustomSpacing, FONT_FAMILY, FONT_SIZE } from '@/theme';
import { digitsIn } from '@/utils/text';
import { BaseTextInput } from '../../BaseTextInput/BaseTextInput';

interface CvvBoxesProps {
  /** One entry per box; an empty box holds "". */
  digits: string[];
  onChange: (digits: string[]) => void;
}

const PLACES = [0, 1, 2, 3];

export function CvvBoxes({ digits, onChange }: CvvBoxesProps) {
  const boxes = useRef<(TextInput | null)[]>([]);
  const [editing, setEditing] = useState<number | null>(null);

  function enter(place: number, text: string) {
    const digit = digitsIn(text).slice(-1);
    if (text && !digit) return;
    onChange(digits.map((held, index) => (index === place ? digit : held)));
    if (digit && place === digits.length - 1) boxes.current[place]?.blur();
    else boxes.current[digit ? place + 1 : place - 1]?.focus();
  }

  return PLACES.slice(0, digits.length).map((place) => (
    <BaseTextInput
      key={place}
      ref={(box) => {
        boxes.current[place] = box;
      }}
      accessibilityLabel={`CVV ${place + 1}`}
      keyboardType="number-pad"
      autoComplete="off"
      autoCorrect={false}
      maxLength={1}
      selectTextOnFocus
      value={digits[place] && editing !== place ? '•' : digits[place]}
      style={[styles.box, digits[place] ? styles.filled : null]}
      onChangeText={(text) => enter(place, text)}
      onFocus={() => setEditing(place)}
      onBlur={() => setEditing((current) => (current === place ? null : current))}
    />
  ));
}

const styles = StyleSheet.create({
  box: {
    width: CustomSpacing(40),
    height: CustomSpacing(44),
    padding: 0,
    borderBottomWidth: 2,
    borderColor: Colors.NEUTRAL_300,
    backgroundColor: Colors.NEUTRAL_100,
    fontFamily: FONT_FAMILY.LATO_BOLD,
    fontSize: FONT_SIZE.large,
    textAlign: 'center',
  },
  filled: { borderColor: Colors.FLAMINGO },
});
