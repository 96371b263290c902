import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Popover, Text } from '@/components';
import { Colors } from '@/theme';

/** A tap on the children hangs the whole of a shortened text beside them. */
export const FullTextHint = ({
  text,
  width,
  children,
}: PropsWithChildren<{ text: string; width: number }>) => (
  <Popover anchor={children} label={text} style={[styles.hint, { width }]}>
    {() => (
      <Text type="textBaseSmall" style={styles.text}>
        {text}
      </Text>
    )}
  </Popover>
);

const styles = StyleSheet.create({
  hint: { backgroundColor: Colors.DARK_PINK },
  text: { color: Colors.WHITE },
});
