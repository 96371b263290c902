import { CommonActions, useNavigation } from '@react-navigation/native';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Text } from '@/components';
import { t } from '@/i18n';
import { CustomSpacing, FONT_SIZE } from '@/theme';

const ENTRIES = [
  { sub: 'SHOP_BY', title: 'MENU_CATEGORIES', icon: 'MENU_SHOP_BY_CAT', screen: 'ExpByCategoriesScreen' },
  { sub: 'SHOP_BY', title: 'MENU_BRANDS', icon: 'MENU_SHOP_BY_BRAND', screen: 'ExpByBrandsScreen' },
  { sub: 'MENUS_VESSA', title: 'MENU_VESSA_DEALS', icon: 'MENU_VESSA_DEALS', screen: 'PromotionScreen' },
  { sub: 'MENU_NEW', title: 'MENU_ARRIVAL', icon: 'MENU_NEW_ARRIVAL', screen: 'NewArrivalScreen' },
  { sub: 'MENU_BEST', title: 'MENU_SELLERS', icon: 'MENU_BEST_SELLER', screen: 'BestSellerScreen' },
  { sub: 'MENU_EGIFT', title: 'MENU_CARD', icon: 'MENU_GIFTCARD', screen: 'EGiftListScreen' },
] as const;

function MenuItem({ data: { sub, title, icon, screen } }: { data: (typeof ENTRIES)[number] }) {
  const navigation = useNavigation();
  return (
    <Pressable
      role="button"
      style={styles.entry}
      onPress={() => navigation.dispatch(CommonActions.navigate(screen, { source: 'ShopScreen' }))}
    >
      <Icon xml={svgIcons[icon]} width={45} height={45} style={styles.icon} />
      <Text type="textBaseSmall" style={styles.label}>
        {t(sub)}
      </Text>
      <Text type="textBaseSmallBold" style={styles.label}>
        {t(title)}
      </Text>
    </Pressable>
  );
}

/** The first entry stays; the others scroll beside it. */
export function ShopHomeMenu() {
  const [fixed, ...others] = ENTRIES;
  return (
    <View style={styles.row}>
      <MenuItem data={fixed} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        {others.map((entry) => (
          <MenuItem key={entry.screen} data={entry} />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: CustomSpacing(16), paddingLeft: CustomSpacing(12) },
  entry: { minWidth: CustomSpacing(68), alignItems: 'center' },
  icon: { marginBottom: CustomSpacing(8) },
  label: { fontSize: FONT_SIZE.xs, textAlign: 'center' },
});
