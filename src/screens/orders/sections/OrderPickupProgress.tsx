import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE, Layout } from '@/theme';
import type { OrderDisplayState } from '@/types/order';

const STEPS = ['Pesanan Disiapkan', 'Pesanan Siap Diambil', 'Berhasil Diambil'];

const STEPS_REACHED: Partial<Record<OrderDisplayState, number>> = {
  'Order in progress': 1,
  'Ready to Pickup': 2,
  Delivered: 3,
  Deliverd: 3,
};

/** Nothing, for an order that is not on its way to being collected. */
export function OrderPickupProgress({ kivoState }: { kivoState?: OrderDisplayState }) {
  const reached = kivoState && STEPS_REACHED[kivoState];
  if (!reached) return null;

  return (
    <View
      role="progressbar"
      aria-label={t(STEPS[reached - 1] ?? '')}
      aria-valuemin={1}
      aria-valuemax={STEPS.length}
      aria-valuenow={reached}
      style={styles.row}
    >
      {STEPS.map((label, index) => {
        const isOn = index < reached;
        return (
          <View key={label} style={styles.step}>
            {index < STEPS.length - 1 && (
              <View style={styles.connector}>
                <Icon
                  xml={
                    index + 1 < reached ? svgIcons.DASH_SQUARE_DOT_LINE : svgIcons.DASH_SQUARE_WHITE_DOT_LINE
                  }
                  width={120}
                  height={1}
                />
              </View>
            )}
            <View style={[styles.circle, isOn && styles.litCircle]}>
              <Text style={[styles.number, isOn && styles.litNumber]}>{index + 1}</Text>
            </View>
            <Text style={[styles.label, isOn && styles.litLabel]}>{t(label)}</Text>
          </View>
        );
      })}
    </View>
  );
}

const CIRCLE = CustomSpacing(18);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', paddingTop: CustomSpacing(24) },
  step: { width: CustomSpacing(120), alignItems: 'center', gap: CustomSpacing(10) },
  connector: { position: 'absolute', top: CIRCLE / 2, left: '50%' },
  circle: {
    ...Layout.flexCenterMid,
    width: CIRCLE,
    height: CIRCLE,
    borderWidth: 1,
    borderRadius: CIRCLE / 2,
    borderColor: Colors.LIGHT_GRAY_1,
    backgroundColor: Colors.WHITE,
  },
  litCircle: {
    borderColor: Colors.FLAMINGO_700,
    backgroundColor: Colors.FLAMINGO,
    boxShadow: `0 0 4px ${Colors.PINK_VANILLA_ICE}`,
  },
  number: { fontSize: FONT_SIZE.fontSize11, fontWeight: 'bold', color: Colors.LIGHT_GRAY },
  litNumber: { color: Colors.WHITE },
  label: {
    width: CustomSpacing(98),
    textAlign: 'center',
    fontSize: FONT_SIZE.xs,
    fontWeight: '600',
    color: Colors.LIGHT_GRAY,
  },
  litLabel: { color: Colors.BLACK },
});
