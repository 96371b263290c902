import { StyleSheet, View } from 'react-native';
import { Points } from '@/components';
import { Colors, CustomSpacing, FONT_FAMILY } from '@/theme';
import type { PartnerProgram } from '@/types/trovia';

export const VoucherPoints = ({ kivo_points: points }: Pick<PartnerProgram, 'kivo_points'>) => (
  <View style={styles.row}>
    {(points?.discount_kivo_points ?? 0) > 0 && (
      <Points coinFirst style={styles.struck}>
        {points?.original_kivo_points}
      </Points>
    )}
    <Points coinFirst>{points?.selling_kivo_points ?? 0}</Points>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: CustomSpacing(8) },
  struck: {
    fontFamily: FONT_FAMILY.LATO_REGULAR,
    color: Colors.CHARCOAL_400,
    textDecorationLine: 'line-through',
  },
});
