import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Colors, CustomSpacing } from '@/theme';
import { Icon } from '../../icons/Icon';

export const SuggestionRow = ({ onPress, children }: PropsWithChildren<{ onPress: () => void }>) => (
  <Pressable role="link" style={styles.row} onPress={() => onPress()}>
    <Icon xml={svgIcons.SEARCH_ICON_NEW} fill={Colors.BLACK_NEUTRAL_900} />
    <View style={styles.texts}>{children}</View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: CustomSpacing(12),
    paddingVertical: CustomSpacing(12),
    paddingHorizontal: CustomSpacing(16),
  },
  texts: { flex: 1, justifyContent: 'center', gap: CustomSpacing(6) },
});
