import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Colors, CustomSpacing } from '@/theme';
import { Icon } from '../icons/Icon';

/** A tinted note with bubbles at its right edge. */
export function BubbleNote({ children }: PropsWithChildren) {
  return (
    <View style={styles.box}>
      <View style={styles.bubbles}>
        <Icon xml={svgIcons.VOUCHER_BUBBLE} width={50} height={100} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: CustomSpacing(8),
    paddingVertical: CustomSpacing(9),
    paddingLeft: CustomSpacing(12),
    paddingRight: CustomSpacing(32),
    overflow: 'hidden',
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.LAVENDER_BLUSH_4,
  },
  bubbles: { position: 'absolute', top: 0, right: 0 },
});
