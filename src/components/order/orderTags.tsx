import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Colors, CustomSpacing, FONT_SIZE, Layout } from '@/theme';
import type { IconProps } from '../icons/Icon';
import { Icon } from '../icons/Icon';
import { Text } from '../Text/Text';

const Tag = ({ label, picture, width }: { label: string; picture: IconProps['xml']; width: number }) => (
  <View style={[styles.tag, { width: CustomSpacing(width) }]}>
    <View style={StyleSheet.absoluteFill}>
      <Icon xml={picture} width={width} height={15} />
    </View>
    <Text style={styles.label}>{label}</Text>
  </View>
);

export const EventTag = () => <Tag label="Event" picture={svgIcons.EVENT_BG} width={46} />;

export const BeautyTroviaTag = () => (
  <Tag label="Beauty Trovia" picture={svgIcons.BEAUTY_TROVIA} width={84} />
);

export const RezeZovTag = () => (
  <View style={styles.freeBox}>
    <View style={styles.slice}>
      <Icon xml={svgIcons.REACTANGLE_SLICE} width={43} height={20} />
    </View>
    <Text type="textDecorativeBold" style={styles.freeBoxLabel}>
      REZEZOV
    </Text>
  </View>
);

const styles = StyleSheet.create({
  tag: { ...Layout.flexCenterMid, height: CustomSpacing(15) },
  label: {
    fontSize: FONT_SIZE.fontSize9,
    fontWeight: '600',
    lineHeight: CustomSpacing(10),
    color: Colors.BLACK,
  },
  freeBox: {
    ...Layout.flexCenterMid,
    width: CustomSpacing(70),
    height: CustomSpacing(20),
    overflow: 'hidden',
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.TELEMAGENTA,
  },
  slice: { position: 'absolute', top: 0, right: 0, opacity: 0.25 },
  freeBoxLabel: { fontSize: FONT_SIZE.xs, color: Colors.NEUTRAL_100 },
});
