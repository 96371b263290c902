import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Colors, CustomSpacing } from '@/theme';
import { Icon } from '../icons/Icon';
import { Text } from '../Text/Text';

/** A tinted note with a speech bubble at its right edge. */
export const NoteBanner = ({ children }: PropsWithChildren) => (
  <View style={styles.banner}>
    <Text type="textBaseSmall" style={styles.text}>
      {children}
    </Text>
    <Icon xml={svgIcons.BANNER_NOTE_AVAILABILITY} width={60} height={60} />
  </View>
);

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: CustomSpacing(16),
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Colors.LAVENDER_BLUSH_2,
  },
  text: { flex: 1, padding: CustomSpacing(12), lineHeight: CustomSpacing(17) },
});
