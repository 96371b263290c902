import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { images, svgIcons } from '@/assets';
import { HostedImage, Icon, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE, Layout, PAGE_MARGIN } from '@/theme';
import type { UserProfile } from '@/types/profile';
import { getUserLevelAsset, getUserLevelText } from '@/utils/tiers';
import { lookKeyOf } from '../tierLooks';

type StandingProps = { data: Pick<UserProfile, 'user_level' | 'points'> };

export const LustrelProfileFrame = ({ data }: StandingProps) => (
  <View style={styles.frame}>
    <HostedImage
      picture={images.KIVO_LUSTREL_PROFILE[lookKeyOf(data.user_level)]}
      resizeMode="contain"
      accessibilityLabel={data.user_level}
      style={styles.picture}
    />
    <Icon xml={getUserLevelText(data.user_level)} width={193} height={40} />
    <View style={styles.row}>
      <Text style={styles.lead}>{t('You have')}</Text>
      <Icon xml={svgIcons.TAVRINE_POINT_ICON} width={24} height={24} />
      <Text type="textDecorativeBold" style={[styles.points, styles.largePoints]}>
        {data.points?.count ?? 0}
      </Text>
    </View>
  </View>
);

/** The frame in one line, for when it has scrolled away. */
export const TavrinePointsHeaderView = ({ data }: StandingProps) => (
  <Animated.View style={[styles.bar, motion.fadeIn]}>
    <View style={Layout.flexRowCenter}>
      <Icon xml={getUserLevelAsset(data.user_level).badge} width={24} height={24} />
      <Icon xml={getUserLevelText(data.user_level)} width={119} height={28} />
    </View>
    <View style={styles.row}>
      <Text type="textDecorativeBold" style={styles.points}>
        {data.points?.count ?? 0}
      </Text>
      <Icon xml={svgIcons.TAVRINE_POINT_ICON} width={18} height={18} />
    </View>
  </Animated.View>
);

const styles = StyleSheet.create({
  frame: { alignItems: 'center', gap: CustomSpacing(2), marginTop: CustomSpacing(-64) },
  picture: { width: CustomSpacing(125), height: CustomSpacing(127) },
  row: { ...Layout.flexRowCenter, gap: CustomSpacing(8) },
  lead: { fontSize: FONT_SIZE.medium },
  points: { color: Colors.FLAMINGO_700, fontSize: FONT_SIZE.large },
  largePoints: { fontSize: CustomSpacing(27) },
  bar: {
    ...Layout.flexRowBetween,
    paddingVertical: CustomSpacing(8),
    paddingHorizontal: PAGE_MARGIN,
    backgroundColor: Colors.LAVENDER_BLUSH_7,
    boxShadow: `0 2px 4px ${Colors.BLACK_20}`,
  },
});

const motion = css.create({
  fadeIn: {
    animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
    animationDuration: 200,
    animationTimingFunction: 'linear',
  },
});
