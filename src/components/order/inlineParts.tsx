import type { PropsWithChildren } from 'react';
import { Text as PlatformText, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon } from '@/components/icons/Icon';
import { CustomSpacing, FONT_FAMILY } from '@/theme';

/** A bold run that keeps the size and colour of the text around it. */
export const Bold = ({ children }: PropsWithChildren) => (
  <PlatformText style={styles.bold}>{children}</PlatformText>
);

/** The points coin, set on the line of the text around it. */
export const PointsIcon = ({ size = 14 }: { size?: number }) => (
  <View style={styles.coin}>
    <Icon xml={svgIcons.KP_ICON} width={size} height={size} />
  </View>
);

const styles = StyleSheet.create({
  bold: { fontFamily: FONT_FAMILY.LATO_BOLD },
  coin: { transform: [{ translateY: CustomSpacing(2) }] },
});
