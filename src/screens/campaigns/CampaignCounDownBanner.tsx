import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { BannerPages, Text } from '@/components';
import { useCountdown, useHasPassed } from '@/hooks/useCountdown';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { CampaignSection } from '@/types/campaign';

const LABELS = ['Hari', 'Jam', 'Menit', 'Detik'];

function Boxes({ end }: { end: string }) {
  const countdown = useCountdown(end);
  if (useHasPassed(Date.parse(end))) return null;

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
            <Text type="textBaseSmallBold" style={styles.label}>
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
  const end = data.banner?.[0]?.more_info?.countdown_end_date;

  return (
    <BannerPages
      banners={data.banner}
      link="replacing"
      shape="strip"
      isSlider={data.is_slider || data.is_banner_slider}
      dotsAtEnd
      radius={4}
      overlay={end ? <Boxes end={end} /> : null}
    />
  );
}

const styles = StyleSheet.create({
  boxes: {
    position: 'absolute',
    top: CustomSpacing(70),
    bottom: CustomSpacing(10),
    left: CustomSpacing(10),
    right: 0,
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
  label: {
    color: Colors.WHITE,
    textShadowColor: Colors.BLACK_50,
    textShadowRadius: 3,
    marginTop: CustomSpacing(2),
  },
});
