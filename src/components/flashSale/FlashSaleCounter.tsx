import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useCountdown } from '@/hooks/useCountdown';
import { Colors } from '@/theme';
import { Text } from '../Text/Text';

interface FlashSaleCounterProps {
  date: string;
  separator?: string;
  onRefresh?: () => void;
}

/** Hours, minutes and seconds until `date`. `onRefresh` is called once, when it is reached. */
export function FlashSaleCounter({ date, separator = ' : ', onRefresh }: FlashSaleCounterProps) {
  const [days, ...clock] = useCountdown(date);
  const isOver = [days, ...clock].every((part) => Number(part) === 0);

  const refresh = useEffectEvent(() => onRefresh?.());
  useEffect(() => {
    if (isOver) refresh();
  }, [isOver]);

  return (
    <Text role="timer" type="textBaseSmallBold" style={styles.clock}>
      {clock.join(separator)}
    </Text>
  );
}

const styles = StyleSheet.create({
  clock: { color: Colors.BUTTON_RED, fontVariant: ['tabular-nums'] },
});
