import { Pressable, StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { images, svgIcons } from '@/assets';
import { Icon, Image, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import { isVietnam } from '@/utils/session';

const NOTES = {
  expert: {
    title: 'EXPERT_REVIEW_NOTE_TITLE',
    body: 'EXPERT_REVIEW_NOTE_BODY',
    vietnameseTail: { bold: 'Chuyên gia', rest: 'EXPERT_REVIEW_NOTE_BODY_2' },
    okay: 'EXPERT_REVIEW_NOTE_OKAY_BUTTON',
  },
  shopper: {
    title: 'SHOPPER_REVIEW_NOTE_TITLE',
    body: 'SHOPPER_REVIEW_NOTE_BODY',
    vietnameseTail: { bold: 'Tavrine.', rest: null },
    okay: 'SHOPPER_REVIEW_NOTE_OKAY_BUTTON',
  },
} as const;

/** Says what makes a review an expert's, or a shopper's. */
export function TabNote({ tab, onClose }: { tab: keyof typeof NOTES; onClose: () => void }) {
  const { title, body, vietnameseTail, okay } = NOTES[tab];
  const tail = isVietnam() ? vietnameseTail : null;

  return (
    <View style={styles.note}>
      <View style={styles.paragraph}>
        {tab === 'expert' ? (
          <Icon xml={svgIcons.EXPERT_REVIEW_FILTER_BADGE_ACTIVE} width={15} height={15} />
        ) : (
          <Image source={images.VERIFIED_BUYER_FILTER_BADGE_ACTIVE} useLoader={false} style={styles.badge} />
        )}
        <Text type="textBaseSmall" style={Layout.flex}>
          <Text type="textBaseSmallBold">{t(title)}</Text>
          {t(body)}
          {tail && <Text type="textBaseSmallBold">{tail.bold}</Text>}
          {tail?.rest ? t(tail.rest) : null}
        </Text>
      </View>
      <Pressable role="button" hitSlop={12} style={styles.okay} onPress={onClose}>
        <Text type="textBaseSmallBold" style={styles.okayLabel}>
          {t(okay).toUpperCase()}
        </Text>
      </Pressable>
      <Svg width="100%" height={1}>
        <Line x2="100%" stroke={Colors.NEUTRAL_400} strokeWidth={2} strokeDasharray="4 4" />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { gap: CustomSpacing(8), paddingHorizontal: PAGE_MARGIN, paddingBottom: CustomSpacing(8) },
  paragraph: { flexDirection: 'row', gap: CustomSpacing(6) },
  badge: { width: CustomSpacing(15), height: CustomSpacing(15) },
  okay: { alignSelf: 'flex-end' },
  okayLabel: { color: Colors.BUTTON_RED },
});
