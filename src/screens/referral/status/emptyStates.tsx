import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { images, svgIcons } from '@/assets';
import { GlobalButton, Icon, Image, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';

export const EmptyStateAll = () => (
  <View style={styles.block}>
    <Icon xml={svgIcons.ENVELOPE_ICON} width={96} height={96} />
    <Text style={styles.label}>{t('REFERRAL_STATUS_EMPTY_STATE_ALL_TEXT')}</Text>
  </View>
);

export const EmptyStateChip = ({ label, children }: PropsWithChildren<{ label: string }>) => (
  <View style={styles.block}>
    <Image source={images.DEFAULT_GET_MEMBER} useLoader={false} style={styles.picture} />
    <Text style={styles.label}>{label}</Text>
    {children}
  </View>
);

export function EmptyStateScreen({ label }: { label: string }) {
  const navigation = useNavigation();
  return (
    <EmptyStateChip label={label}>
      <GlobalButton label={t('REFERRAL_STATUS_INVITE_FRIENDS_BUTTON_TEXT')} onPress={navigation.goBack} />
    </EmptyStateChip>
  );
}

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: CustomSpacing(16),
    paddingVertical: CustomSpacing(96),
    paddingHorizontal: CustomSpacing(32),
  },
  picture: { width: CustomSpacing(140), height: CustomSpacing(120) },
  label: { color: Colors.CHARCOAL_400, lineHeight: CustomSpacing(20), textAlign: 'center' },
});
