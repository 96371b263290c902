import { Fragment, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import { LEVELS, type Level, type RegionPicks } from './regionPicks';

const WORDS = { country: 'Negara', province: 'Provinsi', city: 'Kabupaten', district: 'Kecamatan' } as const;

interface RegionTabsProps {
  picks: RegionPicks;
  shown: Level;
  onShow: (level: Level) => void;
}

export function RegionTabs({ picks, shown, onShow }: RegionTabsProps) {
  const strip = useRef<ScrollView>(null);

  return (
    <ScrollView
      ref={strip}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.tabs}
      onContentSizeChange={() => LEVELS.indexOf(shown) > 1 && strip.current?.scrollToEnd()}
    >
      {LEVELS.map((level, place) => (
        <Fragment key={level}>
          {place > 0 && <View style={styles.dot} />}
          <Pressable
            role="tab"
            aria-selected={level === shown}
            hitSlop={12}
            disabled={!picks[level]}
            onPress={() => onShow(level)}
          >
            <Text type={level === shown ? 'textBaseBold' : 'default'} style={level !== shown && styles.idle}>
              {picks[level]?.name ?? t(WORDS[level])}
            </Text>
          </Pressable>
        </Fragment>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, backgroundColor: Colors.NEUTRAL_100 },
  tabs: {
    alignItems: 'center',
    gap: CustomSpacing(10),
    paddingVertical: CustomSpacing(12),
    paddingHorizontal: PAGE_MARGIN,
  },
  dot: {
    width: CustomSpacing(4),
    height: CustomSpacing(4),
    borderRadius: CustomSpacing(2),
    backgroundColor: Colors.NEUTRAL_400,
  },
  idle: { color: Colors.CHARCOAL_400 },
});
