import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import { InlineLink } from '../InlineLink/InlineLink';
import { Icon } from '../icons/Icon';
import { Text } from '../Text/Text';

interface LoginForReviewPromptProps {
  /** "login" shows the invitation to sign in, in place of `content`. */
  type?: 'login';
  content?: ReactNode;
}

export function LoginForReviewPrompt({ type, content }: LoginForReviewPromptProps) {
  const navigation = useNavigation();
  return (
    <View style={styles.box}>
      <View style={styles.corner}>
        <Icon xml={svgIcons.INFO_ICON_DELETE} width={44} height={42} />
      </View>
      {type === 'login' ? (
        <Text type="textBaseSmall" style={styles.invitation}>
          {t('LOGIN_FOR_REVIEW_1')}
          <InlineLink onPress={() => navigation.navigate('LoginScreen')}>
            {t('LOGIN_FOR_REVIEW_2')}
          </InlineLink>
        </Text>
      ) : (
        content
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginBottom: CustomSpacing(16),
    paddingVertical: CustomSpacing(8),
    paddingHorizontal: CustomSpacing(12),
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.ROSSIE_100,
    overflow: 'hidden',
  },
  corner: { position: 'absolute', top: 0, right: 0, opacity: 0.4 },
  invitation: { lineHeight: CustomSpacing(18) },
});
