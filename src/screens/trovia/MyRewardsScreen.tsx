import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { images } from '@/assets';
import { HostedImage, Text } from '@/components';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import { KivoTroviaHeader } from './common/KivoTroviaHeader';
import { TroviaRewardList } from './rewards/TroviaRewardList';
import { TroviaVoucherList } from './rewards/TroviaVoucherList';

const TABS = ['My Vouchers', 'Trovia History'] as const;

export function MyRewardsScreen() {
  const [tab, setTab] = useState<(typeof TABS)[number]>('My Vouchers');

  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <HostedImage picture={images.BG_MYREWARD_TROVIA} style={StyleSheet.absoluteFill} />
        <KivoTroviaHeader title="My Rewards" />
      </View>
      <View role="tablist" style={styles.pill}>
        {TABS.map((title) => (
          <Pressable
            key={title}
            role="tab"
            aria-selected={title === tab}
            hitSlop={4}
            style={[styles.tab, title === tab && styles.selected]}
            onPress={() => setTab(title)}
          >
            <Text type="textBaseBold" style={{ color: title === tab ? Colors.WHITE : Colors.FLAMINGO_600 }}>
              {title}
            </Text>
          </Pressable>
        ))}
      </View>
      {tab === 'My Vouchers' ? <TroviaVoucherList /> : <TroviaRewardList />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.LAVENDER_BLUSH_8 },
  header: { paddingBottom: CustomSpacing(60) },
  pill: {
    flexDirection: 'row',
    marginTop: CustomSpacing(-28),
    marginHorizontal: PAGE_MARGIN,
    marginBottom: CustomSpacing(20),
    padding: CustomSpacing(4),
    borderRadius: CustomSpacing(22),
    backgroundColor: Colors.WHITE,
  },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: CustomSpacing(36),
    borderRadius: CustomSpacing(18),
  },
  selected: { backgroundColor: Colors.BUTTON_RED },
});
