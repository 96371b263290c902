import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, dimensions, Layout } from '@/theme';
import { TitlePicture } from '../TitlePicture';
import { TIER_KEYS } from '../tierLooks';
import { TierRewardsCard } from './TierRewardsCard';

export function GetAllRewards() {
  const pager = useRef<ScrollView>(null);
  const [page, setPage] = useState(0);
  const turnTo = (index: number) => pager.current?.scrollTo({ x: index * dimensions.screenWidth });

  return (
    <View style={styles.section}>
      <TitlePicture name="GET_ALL_REWARDS_TEXT" />
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) =>
          setPage(Math.round(nativeEvent.contentOffset.x / dimensions.screenWidth))
        }
      >
        {TIER_KEYS.map((tier) => (
          <TierRewardsCard key={tier} tier={tier} />
        ))}
      </ScrollView>
      {page > 0 && <Arrow side="left" onPress={() => turnTo(page - 1)} />}
      {page < TIER_KEYS.length - 1 && <Arrow side="right" onPress={() => turnTo(page + 1)} />}
    </View>
  );
}

const Arrow = ({ side, onPress }: { side: 'left' | 'right'; onPress: () => void }) => (
  <Pressable
    role="button"
    accessibilityLabel={t(side === 'left' ? 'Previous' : 'Next')}
    hitSlop={12}
    style={[styles.arrow, styles[side]]}
    onPress={onPress}
  >
    <Icon xml={svgIcons.CHEVRON_RIGHT_ICON} width={18} height={18} fill={Colors.CHARCOAL_400} />
  </Pressable>
);

const styles = StyleSheet.create({
  section: { gap: CustomSpacing(23), marginTop: CustomSpacing(24) },
  arrow: {
    ...Layout.flexCenterMid,
    position: 'absolute',
    top: CustomSpacing(148),
    width: CustomSpacing(32),
    height: CustomSpacing(32),
    borderRadius: CustomSpacing(16),
    backgroundColor: Colors.WHITE,
    boxShadow: `0 0 4px ${Colors.BLACK_20}`,
  },
  left: { left: CustomSpacing(52), transform: [{ scaleX: -1 }] },
  right: { right: CustomSpacing(52) },
});
