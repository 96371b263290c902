import { StyleSheet, View } from 'react-native';
import { Colors, CustomSpacing } from '@/theme';
import { Text } from '../../Text/Text';

/** A count over the top right corner of the button that holds it. */
export function CounterNotif({ total }: { total: number }) {
  if (total <= 0) return null;
  return (
    <View style={[styles.badge, total > 9 && styles.wide]}>
      <Text type="textBaseBold" numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.count}>
        {total > 99 ? '99+' : total}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -4,
    right: -4,
    minWidth: CustomSpacing(16),
    height: CustomSpacing(16),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 100,
    backgroundColor: Colors.NOTIF_RED,
  },
  wide: { paddingHorizontal: CustomSpacing(3) },
  count: { color: Colors.WHITE, fontSize: CustomSpacing(8), lineHeight: CustomSpacing(9.6) },
});
