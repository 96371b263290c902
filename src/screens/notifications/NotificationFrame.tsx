import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Divider, Icon, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { Notification } from '@/types/notification';
import { countHours } from '@/utils/dateUtils';

type ItemProps = PropsWithChildren<{ data: Notification }>;

interface NotificationFrameProps extends ItemProps {
  /** A screen reader cannot reach a button inside an element that it reads as one. */
  hasButton: boolean;
  onPress: () => void;
}

export const NotificationFrame = ({ data, hasButton, onPress, children }: NotificationFrameProps) => (
  <Pressable
    role="link"
    accessible={!hasButton}
    style={[styles.item, !data.seen && styles.unread]}
    onPress={onPress}
  >
    {children}
  </Pressable>
);

export const NotificationFooter = ({ data, children }: ItemProps) => (
  <View style={Layout.flexRowBetween}>
    <Text type="timeLabel">{countHours(data.created_at, Date.now())}</Text>
    {children}
  </View>
);

export const NotificationSeparator = () => <Divider size={1} color={Colors.NEUTRAL_200} />;

export const NoNotifications = ({ description }: { description: string }) => (
  <View style={styles.empty}>
    <Icon xml={svgIcons.ICON_NOTIF_EMPTY_STATE} width={104} height={100} />
    <Text type="textBaseBold">{t('Empty Notification')}</Text>
    <Text style={styles.description}>{description}</Text>
  </View>
);

const styles = StyleSheet.create({
  item: { gap: CustomSpacing(8), padding: CustomSpacing(16), backgroundColor: Colors.WHITE },
  unread: { backgroundColor: Colors.ROSSIE_200 },
  empty: { ...Layout.flexCenterMid, flex: 1, gap: CustomSpacing(12), padding: CustomSpacing(32) },
  description: { color: Colors.CHARCOAL_400, lineHeight: CustomSpacing(20), textAlign: 'center' },
});
