import { StyleSheet, View } from 'react-native';
import { BaseTextInput } from '@/components';
import { Colors, CustomSpacing, FONT_FAMILY, FONT_SIZE } from '@/theme';
import type { useCodeBoxes } from './useCodeBoxes';

interface CodeBoxesProps {
  boxes: ReturnType<typeof useCodeBoxes>;
  label: string;
  wasRefused: boolean;
}

export const CodeBoxes = ({ boxes, label, wasRefused }: CodeBoxesProps) => (
  <View style={styles.row}>
    {boxes.digits.map((digit, box) => (
      <BaseTextInput
        key={String(box)}
        ref={boxes.hold(box)}
        accessibilityLabel={`${label} ${box + 1}`}
        autoFocus={box === 0}
        autoComplete="one-time-code"
        keyboardType="number-pad"
        value={digit}
        onChangeText={(text) => boxes.change(box, text)}
        onKeyPress={({ nativeEvent }) => boxes.pressKey(box, nativeEvent.key)}
        style={[styles.box, (digit !== '' || (box === 0 && wasRefused)) && styles.marked]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: CustomSpacing(12) },
  box: {
    width: CustomSpacing(36),
    height: CustomSpacing(44),
    padding: 0,
    borderBottomWidth: 2,
    borderColor: Colors.NEUTRAL_500,
    fontFamily: FONT_FAMILY.LATO_BOLD,
    fontSize: FONT_SIZE.xlarge,
    textAlign: 'center',
  },
  marked: { borderColor: Colors.BUTTON_RED },
});
