import type { ReactNode } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Colors, CustomSpacing, dimensions } from '@/theme';
import { Icon } from '../icons/Icon';

interface OrderInfoBackgroundProps {
  children: ReactNode;
  width?: DimensionValue;
  /** Selects the corner picture and its tint. */
  type?: 'gray' | 'pink' | 'rossie';
  backgroundColor?: string;
  pinkIconColor?: string;
  rossieIconColor?: string;
}

/** The tinted box behind a notice. */
export function OrderInfoBackground({
  children,
  width = dimensions.screenWidth - CustomSpacing(56),
  type = 'gray',
  backgroundColor = Colors.CULTURED,
  pinkIconColor = Colors.PALE_PINK_2,
  rossieIconColor = Colors.ROSSIE_300,
}: OrderInfoBackgroundProps) {
  const tint = { gray: Colors.BRIGHT_GRAY, pink: pinkIconColor, rossie: rossieIconColor }[type];
  const picture = type === 'gray' ? svgIcons.INFO_BACKGROUND : svgIcons.INFO_ICON_PINK;
  return (
    <View style={[styles.box, { width, backgroundColor }]}>
      <View style={styles.corner}>
        <Icon xml={picture} fill={tint} width={42} height={42} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    justifyContent: 'center',
    minHeight: CustomSpacing(36),
    paddingTop: CustomSpacing(8),
    paddingBottom: CustomSpacing(11),
    paddingHorizontal: CustomSpacing(12),
    borderRadius: CustomSpacing(4),
    overflow: 'hidden',
  },
  corner: { position: 'absolute', top: 0, right: 0 },
});
