import { StyleSheet, View } from 'react-native';
import type { IconComponent } from '@/assets';
import { CustomSpacing, dimensions } from '@/theme';

/** A decoration as wide as the screen, behind the top of its parent. `height` is in design units. */
export const Backdrop = ({ drawing: Drawing, height }: { drawing: IconComponent; height: number }) => (
  <View style={styles.backdrop}>
    <Drawing width={dimensions.screenWidth} height={CustomSpacing(height)} preserveAspectRatio="none" />
  </View>
);

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
});
