/*
 * Shows a campaign section's pictures as a carousel or a plain list, with a row of countdown boxes
 * laid over each picture. One end date, taken from the first banner, drives a single countdown
 * that all the pictures share. Once that date has passed, or if there is none, the pictures are
 * drawn without the boxes. A press opens the link of the picture itself.
 */
import { useNavigation } from '@react-navigation/native';
import { Fragment } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type Countdown, useCountdown } from '@/hooks/useCountdown';
import { Colors, CustomSpacing, dimensions, Layout } from '@/theme';
import type { CampaignSection, SectionBanner } from '@/types/campaign';
import { getScreen } from '@/utils/getScreen';
import { Carousel } from '../Carousel/Carousel';
import { ImageUriRealSize } from '../Image/ImageUriRealSize';
import { Text } from '../Text/Text';

/**
 * Days, hours, minutes and seconds in Indonesian. `Boxes` pairs them with the countdown by index,
 * so their order must match that of its values.
 */
const LABELS = ['Hari', 'Jam', 'Menit', 'Detik'];

/**
 * The colon is drawn before each label but the first, so 4 boxes get 3 colons.
 */
function Boxes({ countdown }: { countdown: Countdown }) {
  return (
    <View role="timer" style={styles.boxes}>
      {LABELS.map((label, index) => (
        <Fragment key={label}>
          {index > 0 && (
            <Text type="textBaseBold" style={styles.colon}>
              :
            </Text>
          )}
          <View style={Layout.flexCenterMid}>
            <View style={styles.box}>
              <Text type="textBaseBold">{countdown[index]}</Text>
            </View>
            <Text type="textBaseSmall" style={styles.label}>
              {label}
            </Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

/** A section's pictures, each under the countdown to the end date of the first. */
export function CampaignCounDownBanner({ data }: { data: CampaignSection }) {
  const navigation = useNavigation();
  const banners = data.banner ?? [];
  // Undefined for a section without banners or a first banner without a date; dates on later
  // banners are not read.
  const end = banners[0]?.more_info?.countdown_end_date;
  const countdown = useCountdown(end);
  // A missing or unreadable date becomes NaN, and NaN compared with the current time is false, so
  // the boxes stay hidden.
  const isRunning = new Date(end ?? Number.NaN).getTime() > Date.now();

  const open = ({ more_info: link }: SectionBanner) =>
    getScreen({
      pageType: link?.mobile_apps_link?.page_type,
      valueType: link?.mobile_apps_link?.value_type,
      url: link?.url,
      tab: link?.page_tab,
      navigation,
      fromBanner: true,
    });

  // Takes an object with `item` and `index` because the carousel calls it that way; the plain list
  // builds the same object by hand. The key is the index, so two banners with the same picture do
  // not clash.
  const renderItem = ({ item, index }: { item: SectionBanner; index: number }) => (
    <Pressable
      key={index}
      role="link"
      aria-label={item.title ?? data.title}
      style={styles.page}
      onPress={() => open(item)}
    >
      <ImageUriRealSize useCdn source={{ uri: item.image?.mobile }} style={styles.picture} />
      {isRunning && <Boxes countdown={countdown} />}
    </Pressable>
  );

  return (
    <View style={styles.block}>
      {data.is_slider || data.is_banner_slider ? (
        <Carousel noAutoScroll data={banners} renderItem={renderItem} dotsStyleContainer={styles.dots} />
      ) : (
        <View style={styles.list}>{banners.map((item, index) => renderItem({ item, index }))}</View>
      )}
    </View>
  );
}

/**
 * `boxes` is positioned absolutely and so takes no room: a page is as tall as its picture, with or
 * without a countdown.
 */
const styles = StyleSheet.create({
  block: { marginBottom: CustomSpacing(16) },
  list: { gap: CustomSpacing(8) },
  page: { width: dimensions.screenWidth, paddingHorizontal: CustomSpacing(16) },
  picture: { borderRadius: CustomSpacing(4) },
  dots: { alignSelf: 'flex-end', marginRight: CustomSpacing(16) },
  boxes: {
    position: 'absolute',
    top: CustomSpacing(70),
    bottom: CustomSpacing(10),
    left: CustomSpacing(5),
    right: CustomSpacing(-5),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: CustomSpacing(4),
  },
  box: {
    width: CustomSpacing(32),
    height: CustomSpacing(27),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.WHITE,
  },
  colon: { color: Colors.WHITE, marginBottom: CustomSpacing(18) },
  label: { color: Colors.WHITE, marginTop: CustomSpacing(2) },
});
