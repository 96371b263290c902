import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { GlobalButton, HtmlText, Icon, Image, Text } from '@/components';
import { useStores } from '@/stores/useStores';
import { CustomSpacing, FONT_SIZE, Layout } from '@/theme';
import type { Notification } from '@/types/notification';
import { showErrorToast } from '@/utils/toast';
import { type NewsCategory, newsIcon } from '../categories';
import { NotificationFooter, NotificationFrame } from '../NotificationFrame';
import { EventCountdown } from './EventCountdown';

interface ShowEventPromoCardProps {
  data: Notification;
  /** On a category's own screen: its icon, and a flatter banner. */
  listedUnder?: NewsCategory;
  confirmNotification: (notification: Notification) => void;
}

const BODY = { fontSize: FONT_SIZE.regular, lineHeight: CustomSpacing(20) };

const announcesTrovia = ({ notification_category, title_text }: Notification) =>
  notification_category === 'beauty_trovia' && title_text === 'Kivo Trovia is AVAILABLE now';

export function ShowEventPromoCard({ data, listedUnder, confirmNotification }: ShowEventPromoCardProps) {
  const { image, event_timer } = data.object ?? {};
  const hasButton = announcesTrovia(data);

  return (
    <NotificationFrame data={data} hasButton={hasButton} onPress={() => confirmNotification(data)}>
      <View style={styles.heading}>
        <Icon xml={newsIcon(listedUnder ?? data.notification_category)} width={24} height={24} />
        <Text type="textBaseBold" style={Layout.flex}>
          {data.title_text}
        </Text>
      </View>
      <View style={styles.details}>
        <HtmlText hideImages html={data.content} baseStyle={BODY} />
        {image ? (
          <Image
            source={{ uri: image }}
            resizeMode="cover"
            style={[styles.banner, listedUnder && styles.flatBanner]}
          />
        ) : null}
        <NotificationFooter data={data}>
          {hasButton && <ExploreButton />}
          {event_timer ? <EventCountdown end={event_timer} /> : null}
        </NotificationFooter>
      </View>
    </NotificationFrame>
  );
}

function ExploreButton() {
  const navigation = useNavigation();
  const { kivoTroviaStore } = useStores();

  function explore() {
    const { getSettingsResponse, getSettingsError } = kivoTroviaStore;
    if (!getSettingsResponse && getSettingsError?.errorCode) showErrorToast(getSettingsError.errorCode);
    else navigation.navigate('KivoTroviaScreen');
  }

  return (
    <GlobalButton
      label="Explore now"
      buttonStyle={styles.button}
      labelStyle={styles.label}
      onPress={explore}
    />
  );
}

const styles = StyleSheet.create({
  heading: { ...Layout.flexRowCenter, gap: CustomSpacing(10) },
  details: { gap: CustomSpacing(8), paddingLeft: CustomSpacing(34) },
  banner: { width: '100%', aspectRatio: 3, borderRadius: CustomSpacing(4) },
  flatBanner: { aspectRatio: 4 },
  button: { paddingHorizontal: CustomSpacing(12) },
  label: { fontSize: FONT_SIZE.small },
});
