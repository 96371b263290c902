import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';

const ENTRIES = [
  { label: 'Promotions', icon: 'PROMOTIONS_MENU', width: 23, height: 28, screen: 'PromotionScreen' },
  { label: 'New Arrivals', icon: 'NEW_ARRIVALS_MENU', width: 18, height: 24, screen: 'NewArrivalScreen' },
  { label: 'Best Seller', icon: 'BEST_SELLER_MENU', width: 21, height: 24, screen: 'BestSellerScreen' },
  { label: 'e-Gift Card', icon: 'GIFT_CARD_MENU', width: 26, height: 21, screen: 'EGiftListScreen' },
] as const;

export const ShopHomeMenuV1 = memo(function ShopHomeMenuV1() {
  const navigation = useNavigation();
  return (
    <View style={styles.row}>
      {ENTRIES.map(({ label, icon, screen, ...size }) => (
        <Pressable
          key={screen}
          role="button"
          style={styles.entry}
          onPress={() => navigation.navigate(screen)}
        >
          <View style={styles.disc}>
            <Icon xml={svgIcons[icon]} {...size} />
          </View>
          <Text type="textBaseSmallBold" maxFontSizeMultiplier={1.2} style={styles.label}>
            {t(label)}
          </Text>
        </Pressable>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: CustomSpacing(12),
    marginTop: CustomSpacing(16),
    marginHorizontal: PAGE_MARGIN,
  },
  entry: { flex: 1, alignItems: 'center', gap: CustomSpacing(8) },
  disc: {
    ...Layout.flexCenterMid,
    width: CustomSpacing(40),
    height: CustomSpacing(40),
    borderRadius: CustomSpacing(20),
    backgroundColor: Colors.ROSSIE_300,
  },
  label: { textAlign: 'center' },
});
