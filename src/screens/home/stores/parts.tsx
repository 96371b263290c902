import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, LoadingOverlay, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import { isVietnam } from '@/utils/session';
import { BLOCK_GAP } from '../metrics';

/** A paragraph that opens, in bold, with a greeting by name. */
export function Greeting({ name, children }: { name?: string | null; children: string }) {
  const words = (isVietnam() ? [name, t('HELLO')] : [t('HELLO'), name]).filter(Boolean).join(' ');
  return (
    <Text type="textBaseSmall" style={styles.paragraph}>
      <Text type="textBaseSmallBold">{isVietnam() ? `${words} ` : `${words}, `}</Text>
      {children}
    </Text>
  );
}

export const RefreshLink = ({ onPress }: { onPress: () => void }) => (
  <Pressable role="button" hitSlop={12} style={styles.link} onPress={onPress}>
    <Icon xml={svgIcons.REFRESH_ICON} width={14} height={14} fill={Colors.BUTTON_RED} />
    <Text type="textBaseSmallBold" style={styles.accent}>
      {t('REFRESH_LOCATION')}
    </Text>
  </Pressable>
);

export const StoresLoading = () => (
  <View style={styles.loading}>
    <LoadingOverlay show size={42} />
  </View>
);

const styles = StyleSheet.create({
  paragraph: { lineHeight: CustomSpacing(18) },
  link: { ...Layout.flexRowCenter, alignSelf: 'flex-start', gap: CustomSpacing(4) },
  accent: { color: Colors.BUTTON_RED },
  loading: { height: CustomSpacing(192), marginTop: BLOCK_GAP },
});
