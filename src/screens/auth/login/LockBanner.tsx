import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, InlineLink, Text } from '@/components';
import { formStyles } from '@/components/account/formStyles';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';

const TEXTS = {
  lastAttempt: ['FOURTH_FAILED_TEXT_1', 'FOURTH_FAILED_TEXT_2', 'FOURTH_FAILED_TEXT_3'],
  locked: [
    'Your account is blocked because 5 times you failed to login. Please',
    'Reset Your Password',
    'to access the account.',
  ],
} as const;

export type Warning = keyof typeof TEXTS;

export function LockBanner({ warning, onReset }: { warning: Warning; onReset: () => void }) {
  const [before, link, after] = TEXTS[warning];
  return (
    <View role="alert" style={styles.banner}>
      <Icon xml={svgIcons.EXCLAMATION_MARK} fill={Colors.BUTTON_RED} />
      <Text style={[formStyles.smallPrint, Layout.flex]}>
        {t(before)} <InlineLink onPress={onReset}>{t(link)}</InlineLink> {t(after)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(8),
    padding: CustomSpacing(12),
    borderRadius: 4,
    backgroundColor: Colors.ROSSIE_100,
  },
});
