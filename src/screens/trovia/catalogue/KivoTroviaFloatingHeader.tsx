import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Icon, Spacer, Text } from '@/components';
import { useScrollOffset } from '@/hooks/useScrollOffset';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import { getUserLevelAsset, getUserLevelText } from '@/utils/tiers';
import { KivoTroviaHeader } from '../common/KivoTroviaHeader';
import type { Member } from '../common/useMember';

const FADE_FROM = 40;
const FADE_TO = 45;

/** Follows the scrolling of one list at a time; another `list` starts at its top. */
export function useFloatingHeader(list: unknown) {
  const [state, setState] = useState({ list, isShown: false });
  if (state.list !== list) setState({ list, isShown: false });

  const { scrollY, onScroll } = useScrollOffset((offset) => {
    const isShown = offset > FADE_FROM;
    if (isShown !== state.isShown) setState({ list, isShown });
  });

  return { offset: scrollY, isShown: state.isShown, onScroll };
}

export function KivoTroviaFloatingHeader({
  offset,
  userPoint,
  userLevel,
  isKnown,
}: Member & { isKnown: boolean; offset: Animated.Value }) {
  const opacity = offset.interpolate({
    inputRange: [FADE_FROM, FADE_TO],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });

  return (
    <Animated.View style={[styles.bar, { opacity }]}>
      <KivoTroviaHeader backgroundColor={Colors.WHITE} />
      {isKnown && (
        <View style={styles.member}>
          <Icon xml={getUserLevelAsset(userLevel).badge} width={24} height={24} />
          <Icon xml={getUserLevelText(userLevel)} width={100} height={20} />
          <Spacer />
          <Text type="textBaseBold">{`${userPoint} Kivo Points`}</Text>
        </View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: Colors.WHITE,
    boxShadow: `0 1px 4px ${Colors.BLACK_20}`,
  },
  member: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(8),
    paddingHorizontal: PAGE_MARGIN,
    paddingBottom: CustomSpacing(10),
  },
});
