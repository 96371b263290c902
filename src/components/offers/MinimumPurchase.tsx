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
  const [cutAt, setCutAt] = useState<number>();

  function measure([first, second, third]: string[]) {
    if (first && second && third) setCutAt(first.length + second.length - 5);
  }

  if (cutAt === undefined) {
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
    <View style={styles.cut}>
      <Text type="textBaseBold">{`${text.slice(0, cutAt)}...`}</Text>
      <Popover label="more" anchor={more} style={styles.whole}>
        {() => <Text>{value}</Text>}
      </Popover>
    </View>
  );
}

const styles = StyleSheet.create({
  cut: { flexDirection: 'row', flexWrap: 'wrap', columnGap: CustomSpacing(4) },
  more: { color: Colors.BUTTON_RED },
  whole: { width: dimensions.screenWidth / 2 },
});
