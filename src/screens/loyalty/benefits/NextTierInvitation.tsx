import { StyleSheet } from 'react-native';
import { Bold, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';

export const NextTierInvitation = ({
  tier,
  ending = t('& nikmati beragam rewards menarik!'),
}: {
  tier?: string;
  ending?: string;
}) => (
  <Text style={styles.line}>
    {t('Naikkan levelmu ke')} <Bold>{tier}</Bold> {ending}
  </Text>
);

const styles = StyleSheet.create({
  line: { color: Colors.DEEP_TUSCAN_RED, lineHeight: CustomSpacing(22), textAlign: 'center' },
});
