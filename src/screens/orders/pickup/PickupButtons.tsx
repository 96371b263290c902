import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalButton } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { t } from '@/i18n';
import { Colors, FONT_SIZE } from '@/theme';

/** The two ways to collect a ready order in Indonesia. */
export function PickupButtons({ id }: { id: string }) {
  const navigation = useNavigation();
  const look = {
    flex: true,
    type: 'outline',
    size: 'large36',
    isCapitalize: false,
    labelStyle: styles.label,
  } as const;

  return (
    <View style={orderStyles.ends}>
      <GlobalButton
        {...look}
        label="PICKUP BY"
        aria-label={t('Pickup by Gosend')}
        icon={svgIcons.GOSEND}
        rightIcon
        iconWidth={57}
        iconHeight={11}
        onPress={() => navigation.navigate('PickupByGosend', { id })}
      />
      <GlobalButton
        {...look}
        label="SELF-PICKUP"
        icon={svgIcons.SELF_PICKUP}
        iconWidth={18}
        iconHeight={14}
        onPress={() => navigation.navigate('SelfPickupScreen', { id })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  label: { fontSize: FONT_SIZE.xs, letterSpacing: 0.5, color: Colors.BLACK_THIN },
});
