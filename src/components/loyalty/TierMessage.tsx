import type { StyleProp, TextStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { Colors, CustomSpacing } from '@/theme';
import { Text } from '../Text/Text';
import type { TierStanding } from './tierSentence';
import { tierSentence } from './tierSentence';

export function TierMessage({ textStyle, ...standing }: TierStanding & { textStyle?: StyleProp<TextStyle> }) {
  const style = [styles.text, textStyle];

  return (
    <Text style={style}>
      {tierSentence(standing).map((piece) =>
        typeof piece === 'string' ? (
          piece
        ) : (
          <Text key={piece.bold} type="textBaseBold" style={style}>
            {piece.bold}
          </Text>
        ),
      )}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { color: Colors.DEEP_TUSCAN_RED, lineHeight: CustomSpacing(22), textAlign: 'center' },
});
