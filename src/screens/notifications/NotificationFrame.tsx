import type { PropsWithChildren, ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type IconComponent, svgIcons } from '@/assets';
import { Divider, GlobalButton, Icon, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE, Layout } from '@/theme';
import type { Notification } from '@/types/notification';
import { countHours, getCurrentDate } from '@/utils/dateUtils';

interface NotificationFrameProps extends PropsWithChildren {
  data: Notification;
  icon: IconComponent;
  /** Beside the time. */
  action?: ReactNode;
  onPress: () => void;
}

export const NOTIFICATION_BODY = { fontSize: FONT_SIZE.regular, lineHeight: CustomSpacing(20) };

/** A notification's icon and title over its content, and its time under it. */
export const NotificationFrame = ({ data, icon, action, onPress, children }: NotificationFrameProps) => (
  // Not an accessible element itself, or a screen reader could not reach the button.
  <Pressable
    role="article"
    accessible={false}
    tabIndex={-1}
    style={[styles.item, !data.seen && styles.unread]}
    onPress={onPress}
  >
    <Pressable role="link" style={styles.content} onPress={onPress}>
      <View style={styles.heading}>
        <Icon xml={icon} width={24} height={24} />
        <Text type="textBaseBold" style={Layout.flex}>
          {data.title_text}
        </Text>
      </View>
      <View style={styles.inset}>{children}</View>
    </Pressable>
    <View style={[Layout.flexRowBetween, styles.inset]}>
      <Text type="timeLabel">{countHours(data.created_at, getCurrentDate())}</Text>
      {action}
    </View>
  </Pressable>
);

export const NotificationButton = (button: {
  label: string;
  isCapitalize?: boolean;
  onPress: () => void;
}) => <GlobalButton {...button} buttonStyle={styles.button} labelStyle={styles.label} />;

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
  heading: { ...Layout.flexRowCenter, gap: CustomSpacing(10) },
  content: { gap: CustomSpacing(8) },
  inset: { gap: CustomSpacing(8), paddingLeft: CustomSpacing(34) },
  button: { paddingHorizontal: CustomSpacing(12) },
  label: { fontSize: FONT_SIZE.small },
  empty: { ...Layout.flexCenterMid, flex: 1, gap: CustomSpacing(12), padding: CustomSpacing(32) },
  description: { color: Colors.CHARCOAL_400, lineHeight: CustomSpacing(20), textAlign: 'center' },
});
