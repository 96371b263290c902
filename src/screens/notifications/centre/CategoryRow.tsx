import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { CounterBadge, Icon, Text } from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing } from '@/theme';
import type { NotificationCategory } from '@/types/notification';

const ENTRIES = [
  { category: 'pesanan', label: 'Order', icon: svgIcons.ICON_NOTIF_BAG },
  { category: 'promo', label: 'Promo', icon: svgIcons.ICON_NOTIF_PROMO },
  { category: 'event', label: 'Event', icon: svgIcons.ICON_NOTIF_EVENT },
  { category: 'info', label: 'Info', icon: svgIcons.ICON_NOTIF_INFO },
] as const;

export const CategoryRow = observer(({ isRaised }: { isRaised: boolean }) => {
  const navigation = useNavigation();
  const counts = useStores().NotificationStore.inbox.getNotificationCountResponse;

  function open(flag: NotificationCategory, title: string) {
    if (flag === 'pesanan') navigation.navigate('ShowPesananData');
    else navigation.navigate('ShowPromoNotification', { flag, title });
  }

  return (
    <View style={[styles.row, isRaised && styles.raised]}>
      {ENTRIES.map(({ category, label, icon }, index) => (
        <Pressable
          key={category}
          role="button"
          accessibilityLabel={t(label)}
          style={[styles.entry, index > 0 && styles.divided]}
          onPress={() => open(category, t(label))}
        >
          <View>
            <Icon xml={icon} width={32} height={32} />
            <CounterBadge isAbsoluteRight count={counts?.[category] ?? 0} absoluteRightStyle={styles.badge} />
          </View>
          <Text type="textBaseSmall">{t(label)}</Text>
        </Pressable>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { zIndex: 1, flexDirection: 'row', paddingVertical: CustomSpacing(16), backgroundColor: Colors.WHITE },
  raised: { boxShadow: `0 2px 4px ${Colors.BLACK_20}` },
  entry: { flex: 1, alignItems: 'center', gap: CustomSpacing(4) },
  divided: { borderLeftWidth: 1, borderLeftColor: Colors.NEUTRAL_200 },
  badge: { top: CustomSpacing(-4), right: CustomSpacing(-10) },
});
