import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { Colors, CustomSpacing, Layout } from '@/theme';

const Decorations = () => (
  <>
    <View style={styles.topLeft}>
      <Icon xml={svgIcons.KITE_ICON_WHITE} width={14} height={14} />
    </View>
    <View style={styles.bottomRight}>
      <Icon xml={svgIcons.ECLIPSE_ROUNDED_ICON} fill={Colors.WHITE} width={56} height={56} />
    </View>
  </>
);

export const PickupMessgeBackground = ({ children }: PropsWithChildren) => (
  <View style={[styles.box, styles.heading]}>
    <Decorations />
    {children}
  </View>
);

export const SelfPickupMessageBackground = ({ children }: { children: string }) => (
  <View style={[styles.box, styles.message]}>
    <Decorations />
    <Icon xml={svgIcons.ICON_INFO} />
    <Text type="textBaseBold" style={[orderStyles.paragraph, orderStyles.shrink]}>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    justifyContent: 'center',
    gap: CustomSpacing(8),
    paddingVertical: CustomSpacing(12),
    paddingHorizontal: CustomSpacing(16),
    overflow: 'hidden',
    borderRadius: CustomSpacing(4),
  },
  heading: { minHeight: CustomSpacing(83), backgroundColor: Colors.ROSSIE_300 },
  message: { ...Layout.flexRowCenter, minHeight: CustomSpacing(52), backgroundColor: Colors.ROSSIE_200 },
  topLeft: { position: 'absolute', top: CustomSpacing(4), left: CustomSpacing(4) },
  bottomRight: { position: 'absolute', right: CustomSpacing(-20), bottom: CustomSpacing(-24) },
});
