import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, TextLink } from '@/components';
import { Colors, CustomSpacing } from '@/theme';

type AppliedNoteProps = PropsWithChildren<{ undoLabel: string; onUndo: () => void }>;

/** A discount that is on the cart, and the way to take it off. */
export const AppliedNote = ({ undoLabel, onUndo, children }: AppliedNoteProps) => (
  <View style={styles.note}>
    <View style={styles.box}>
      <Text style={styles.text}>{children}</Text>
    </View>
    <TextLink label={undoLabel.toUpperCase()} onPress={onUndo} />
  </View>
);

const styles = StyleSheet.create({
  note: { alignItems: 'flex-end', gap: CustomSpacing(12) },
  box: {
    alignSelf: 'stretch',
    padding: CustomSpacing(12),
    borderRadius: 8,
    backgroundColor: Colors.LAVENDER_BLUSH_2,
  },
  text: { lineHeight: CustomSpacing(20) },
});
