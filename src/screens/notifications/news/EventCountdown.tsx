import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Text } from '@/components';
import { useCountdown, useHasPassed } from '@/hooks/useCountdown';
import { Colors, CustomSpacing, Layout } from '@/theme';

export function EventCountdown({ end }: { end: string }) {
  const [days, hours, minutes, seconds] = useCountdown(end);
  if (useHasPassed(Date.parse(end))) return <Text type="timeLabel">Ended</Text>;

  return (
    <View role="timer" style={styles.row}>
      <Text type="timeLabel">Ends In</Text>
      <View style={[styles.row, styles.pill]}>
        <Icon xml={svgIcons.ICON_NOTIF_WATCHICON} width={10} height={10} fill={Colors.WHITE} />
        <Text type="textBaseSmallBold" style={styles.time}>
          {Number(days) > 0 ? `${days}d  : ${hours}h` : `${hours}:${minutes}:${seconds}`}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...Layout.flexRowCenter, gap: CustomSpacing(6) },
  pill: {
    paddingVertical: CustomSpacing(3),
    paddingHorizontal: CustomSpacing(8),
    borderRadius: CustomSpacing(12),
    backgroundColor: Colors.BUTTON_RED,
  },
  time: { color: Colors.WHITE, fontVariant: ['tabular-nums'] },
});
