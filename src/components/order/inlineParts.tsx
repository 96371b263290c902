import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { CustomSpacing } from '@/theme';
import { Icon } from '../icons/Icon';

/** The points coin, set on the line of the text around it. */
export const PointsIcon = ({ size = 14 }: { size?: number }) => (
  <View style={styles.coin}>
    <Icon xml={svgIcons.KP_ICON} width={size} height={size} />
  </View>
);

const styles = StyleSheet.create({
  coin: { transform: [{ translateY: CustomSpacing(2) }] },
});
