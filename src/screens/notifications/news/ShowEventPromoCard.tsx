import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { HtmlText, Image } from '@/components';
import { useStores } from '@/stores/useStores';
import { CustomSpacing } from '@/theme';
import type { Notification } from '@/types/notification';
import { textAt } from '@/utils/records';
import { showErrorToast } from '@/utils/toast';
import { type NewsCategory, newsIcon } from '../categories';
import { NOTIFICATION_BODY, NotificationButton, NotificationFrame } from '../NotificationFrame';
import { EventCountdown } from './EventCountdown';

interface ShowEventPromoCardProps {
  data: Notification;
  /** On a category's own screen: its icon, and a flatter banner. */
  listedUnder?: NewsCategory;
  confirmNotification: (notification: Notification) => void;
}

const announcesTrovia = ({ notification_category, title_text }: Notification) =>
  notification_category === 'beauty_trovia' && title_text === 'Kivo Trovia is AVAILABLE now';

export const ShowEventPromoCard = memo((props: ShowEventPromoCardProps) => {
  const { data, listedUnder, confirmNotification } = props;
  const { image, event_timer } = data.object ?? {};

  return (
    <NotificationFrame
      data={data}
      icon={newsIcon(listedUnder ?? data.notification_category)}
      action={
        <>
          {announcesTrovia(data) && <ExploreButton />}
          {event_timer ? <EventCountdown end={event_timer} /> : null}
        </>
      }
      onPress={() => confirmNotification(data)}
    >
      <HtmlText hideImages html={data.content} baseStyle={NOTIFICATION_BODY} />
      {image ? (
        <Image
          source={{ uri: image }}
          resizeMode="cover"
          style={[styles.banner, listedUnder && styles.flatBanner]}
        />
      ) : null}
    </NotificationFrame>
  );
});

function ExploreButton() {
  const navigation = useNavigation();
  const { kivoTroviaStore } = useStores();

  function explore() {
    const { getSettingsResponse, getSettingsError } = kivoTroviaStore;
    const refusal = textAt(getSettingsError?.data, 'errorCode');
    if (!getSettingsResponse && refusal) showErrorToast(refusal);
    else navigation.navigate('KivoTroviaScreen');
  }

  return <NotificationButton label="Explore now" onPress={explore} />;
}

const styles = StyleSheet.create({
  banner: { width: '100%', aspectRatio: 3, borderRadius: CustomSpacing(4) },
  flatBanner: { aspectRatio: 4 },
});
