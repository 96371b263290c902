import { StyleSheet, View } from 'react-native';
import { images, svgIcons } from '@/assets';
import { GlobalButton, HtmlText, Icon, Image, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE, Layout } from '@/theme';
import type { Notification, NotificationSubject } from '@/types/notification';
import { NotificationFooter, NotificationFrame } from '../NotificationFrame';
import { actionOf, type OrderAction } from './orderRules';

interface ShowPesananCardProps {
  data: Notification;
  confirmNotification: (notification: Notification) => void;
  onAction: (action: OrderAction, order?: NotificationSubject) => void;
}

const LABELS: Record<OrderAction, string> = {
  track: 'TRACK ORDER',
  confirmReceipt: 'PACKAGE RECEIVED',
  review: 'write_review',
  refund: 'Refund',
};

const BODY = { fontSize: FONT_SIZE.regular, lineHeight: CustomSpacing(20) };
const TAGS = { img: { width: CustomSpacing(14), height: CustomSpacing(14) } };

export function ShowPesananCard({ data, confirmNotification, onAction }: ShowPesananCardProps) {
  const action = actionOf(data.object);

  return (
    <NotificationFrame data={data} hasButton={Boolean(action)} onPress={() => confirmNotification(data)}>
      <View style={styles.row}>
        <Icon xml={svgIcons.BAG_MENU_PROFILE} width={24} height={24} />
        <Text type="textBaseBold" style={Layout.flex}>
          {data.title_text}
        </Text>
      </View>
      <View style={styles.details}>
        <View style={styles.row}>
          <View style={styles.frame}>
            <Image
              source={{ uri: data.object?.product_image }}
              defaultSource={images.DEFAULT_EXPERT_BANNER}
              style={styles.picture}
            />
          </View>
          <View style={Layout.flex}>
            <HtmlText inlineImages html={data.content} baseStyle={BODY} tagsStyles={TAGS} />
          </View>
        </View>
        <NotificationFooter data={data}>
          {action && (
            <GlobalButton
              isCapitalize={false}
              label={t(LABELS[action])}
              buttonStyle={styles.button}
              labelStyle={styles.label}
              onPress={() => onAction(action, data.object)}
            />
          )}
        </NotificationFooter>
      </View>
    </NotificationFrame>
  );
}

const styles = StyleSheet.create({
  row: { ...Layout.flexRowCenter, gap: CustomSpacing(10) },
  details: { gap: CustomSpacing(8), paddingLeft: CustomSpacing(34) },
  frame: { padding: CustomSpacing(4), borderRadius: CustomSpacing(4), backgroundColor: Colors.WHITE },
  picture: { width: CustomSpacing(40), height: CustomSpacing(40) },
  button: { paddingHorizontal: CustomSpacing(12) },
  label: { fontSize: FONT_SIZE.small },
});
