import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { images, svgIcons } from '@/assets';
import { HtmlText, Image } from '@/components';
import { type TextKey, t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { Notification, NotificationSubject } from '@/types/notification';
import { NOTIFICATION_BODY, NotificationButton, NotificationFrame } from '../NotificationFrame';
import { actionOf, type OrderAction } from './orderRules';

interface ShowPesananCardProps {
  data: Notification;
  confirmNotification: (notification: Notification) => void;
  onAction: (action: OrderAction, order?: NotificationSubject) => void;
}

const LABELS: Record<OrderAction, TextKey> = {
  track: 'TRACK ORDER',
  confirmReceipt: 'PACKAGE RECEIVED',
  review: 'write_review',
  refund: 'Refund',
};

const TAGS = { img: { width: CustomSpacing(14), height: CustomSpacing(14) } };

export const ShowPesananCard = memo(({ data, confirmNotification, onAction }: ShowPesananCardProps) => {
  const action = actionOf(data.object);

  return (
    <NotificationFrame
      data={data}
      icon={svgIcons.BAG_MENU_PROFILE}
      action={
        action && (
          <NotificationButton
            isCapitalize={false}
            label={t(LABELS[action])}
            onPress={() => onAction(action, data.object)}
          />
        )
      }
      onPress={() => confirmNotification(data)}
    >
      <View style={styles.row}>
        <View style={styles.frame}>
          <Image
            source={{ uri: data.object?.product_image }}
            defaultSource={images.DEFAULT_EXPERT_BANNER}
            style={styles.picture}
          />
        </View>
        <View style={Layout.flex}>
          <HtmlText inlineImages html={data.content} baseStyle={NOTIFICATION_BODY} tagsStyles={TAGS} />
        </View>
      </View>
    </NotificationFrame>
  );
});

const styles = StyleSheet.create({
  row: { ...Layout.flexRowCenter, gap: CustomSpacing(10) },
  frame: { padding: CustomSpacing(4), borderRadius: CustomSpacing(4), backgroundColor: Colors.WHITE },
  picture: { width: CustomSpacing(40), height: CustomSpacing(40) },
});
