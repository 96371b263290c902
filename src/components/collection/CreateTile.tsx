import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { svgIcons } from '@/assets';
import { Colors, CustomSpacing } from '@/theme';
import { Icon } from '../icons/Icon';

/** The dashed place of a collection that is yet to be made. */
export function CreateTile({
  style,
  iconSize = 32,
  children,
}: PropsWithChildren<{ style: StyleProp<ViewStyle>; iconSize?: number }>) {
  return (
    <View style={[styles.tile, style]}>
      <Icon xml={svgIcons.ADD_NEW_COLLECTION} width={iconSize} height={iconSize} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: CustomSpacing(8),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: CustomSpacing(8),
    borderColor: Colors.CHARCOAL_200,
  },
});
