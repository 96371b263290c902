import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import type { IconComponent } from '@/assets';
import { CustomSpacing } from '@/theme';
import { Icon } from '../icons/Icon';
import { Text } from '../Text/Text';

type InfoLineProps = PropsWithChildren<{ icon: IconComponent; textStyle?: StyleProp<TextStyle> }>;

/** A small remark after an icon. */
export const InfoLine = ({ icon, textStyle, children }: InfoLineProps) => (
  <View style={styles.line}>
    <Icon xml={icon} width={16} height={16} />
    <Text type="textBaseSmall" style={[styles.text, textStyle]}>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: CustomSpacing(8) },
  text: { flex: 1, lineHeight: CustomSpacing(16) },
});
