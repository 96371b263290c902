import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import { Image } from '../../Image/Image';
import { Icon } from '../../icons/Icon';

interface SuggestionRowProps extends PropsWithChildren {
  /** Stands in the search icon's place. */
  picture?: string;
  onPress: () => void;
}

export const SuggestionRow = ({ picture, onPress, children }: SuggestionRowProps) => (
  <Pressable role="link" style={styles.row} onPress={() => onPress()}>
    {picture ? (
      <Image source={{ uri: picture }} style={styles.picture} />
    ) : (
      <Icon xml={svgIcons.SEARCH_ICON_NEW} fill={Colors.BLACK_NEUTRAL_900} />
    )}
    <View style={styles.texts}>{children}</View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: CustomSpacing(12),
    paddingVertical: CustomSpacing(12),
    paddingHorizontal: PAGE_MARGIN,
  },
  picture: { width: 20, height: 20 },
  texts: { flex: 1, justifyContent: 'center', gap: CustomSpacing(6) },
});
