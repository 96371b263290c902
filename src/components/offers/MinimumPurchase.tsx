import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { watchLines } from '@/platform/textLines';
import { Colors, CustomSpacing, dimensions } from '@/theme';
import { formatPriceCurrency } from '@/utils/price';
import { isNumberOnly } from '@/utils/textTests';
import { Popover } from '../Popover/Popover';
import { Text } from '../Text/Text';

/** An amount as a price, or a wording as it is. One of three lines or more is cut, with the rest a tap away. */
export function MinimumPurchase({ value }: { value: number | string }) {
  const text = isNumberOnly(value) ? formatPriceCurrency(value) : String(value);
  const [lines, setLines] = useState<{ first: string; second: string }>();

  function measure([first, second, third]: string[]) {
    if (first && second && third) setLines({ first, second });
  }

  if (!lines) {
    return (
      <Text type="textBaseBold" {...watchLines(measure)}>
        {text}
      </Text>
    );
  }

  const more = (
    <Text type="textBaseBold" style={styles.more}>
      more
    </Text>
  );
  return (
    <View>
      <Text type="textBaseBold">{lines.first}</Text>
      <View style={styles.second}>
        <Text type="textBaseBold" numberOfLines={1} style={styles.cut}>
          {`${lines.second.slice(0, -5)}...`}
        </Text>
        <Popover label="more" anchor={more} style={styles.whole}>
          {() => <Text>{value}</Text>}
        </Popover>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  second: { flexDirection: 'row', gap: CustomSpacing(4) },
  cut: { flexShrink: 1 },
  more: { color: Colors.BUTTON_RED },
  whole: { width: dimensions.screenWidth / 2 },
});
