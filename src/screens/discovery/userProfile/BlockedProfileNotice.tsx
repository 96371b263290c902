import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';

/** `isBlocked` is the viewer's own block; otherwise it is the viewed user's. */
export const BlockedProfileNotice = ({ isBlocked }: { isBlocked: boolean }) => (
  <View style={styles.notice}>
    <Icon xml={svgIcons.BLOCK_ICON} width={34} height={34} />
    <Text type="ratingLabel">
      {isBlocked ? t('USER_PROFILE_ACCOUNT_BLOCKED_TITLE') : t('USER_PROFILE_YOU_HAVE_BLOCKED_TITLE')}
    </Text>
    <Text style={[styles.body, { maxWidth: CustomSpacing(isBlocked ? 270 : 340) }]}>
      {isBlocked ? t('USER_PROFILE_ACCOUNT_BLOCKED_BODY') : t('USER_PROFILE_YOU_HAVE_BLOCKED_BODY')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  notice: {
    alignItems: 'center',
    gap: CustomSpacing(8),
    paddingVertical: CustomSpacing(48),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.NEUTRAL_300,
  },
  body: { textAlign: 'center' },
});
