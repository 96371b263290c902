import { Pressable, StyleSheet, View } from 'react-native';
import { BaseModal, CounterBadge, Image, type Sheet, Text } from '@/components';
import { CustomSpacing, Layout } from '@/theme';
import type { NavigationMenu } from '@/types/home';

interface BottomSheetMoreProps {
  sheet: Sheet;
  data: NavigationMenu[];
  myOrderBadgeCounter: number;
  onPress: (menu: NavigationMenu) => void;
}

export const BottomSheetMore = ({ sheet, data, myOrderBadgeCounter, onPress }: BottomSheetMoreProps) => (
  <BaseModal innerRef={sheet.ref} enableDynamicSizing bottomSafeAreaHeight>
    <View style={styles.grid}>
      {data.map((menu) => (
        <Pressable
          key={menu._id}
          role="button"
          aria-label={menu.name}
          style={styles.item}
          onPress={() => onPress(menu)}
        >
          <View>
            <Image source={{ uri: menu.icon }} style={styles.icon} />
            {menu.screen_name === 'my_orders' && (
              <CounterBadge isAbsoluteRight count={myOrderBadgeCounter} absoluteRightStyle={styles.badge} />
            )}
          </View>
          <Text type="textBaseSmall" style={styles.name}>
            {menu.name}
          </Text>
        </Pressable>
      ))}
    </View>
  </BaseModal>
);

const styles = StyleSheet.create({
  grid: { ...Layout.flexWrapTop, rowGap: CustomSpacing(20), padding: CustomSpacing(16), paddingBottom: 0 },
  item: { width: '25%', alignItems: 'center', gap: CustomSpacing(8) },
  icon: { width: CustomSpacing(24), height: CustomSpacing(24) },
  badge: { top: CustomSpacing(-8), right: CustomSpacing(-10) },
  name: { textAlign: 'center' },
});
