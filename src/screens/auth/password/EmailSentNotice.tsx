import { View } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalButton, Icon, Overlay, Text } from '@/components';
import { formStyles } from '@/components/account/formStyles';
import { t } from '@/i18n';
import { Layout } from '@/theme';

interface EmailSentNoticeProps {
  email: string;
  isVisible: boolean;
  onClose: () => void;
}

export const EmailSentNotice = ({ email, isVisible, onClose }: EmailSentNoticeProps) => (
  <Overlay isVisible={isVisible} onRequestClose={onClose}>
    <View style={formStyles.card}>
      <View style={Layout.flexCenter}>
        <Icon xml={svgIcons.SMS_SENT} width={57} height={57} />
      </View>
      <Text style={formStyles.centred}>
        {t('We have sent an email to')} <Text type="textBaseBold">{email}</Text>{' '}
        {t('that contains link to reset your password. Check your inbox')}
      </Text>
      <GlobalButton size="xlarge" label="GOT IT" onPress={onClose} />
    </View>
  </Overlay>
);
