import type { StyleProp, TextStyle } from 'react-native';
import { envConfig } from '@/config/envConfig';
import { t } from '@/i18n';
import { Colors, FONT_SIZE } from '@/theme';
import { Text } from '../Text/Text';

interface TavrineMailProps {
  fontSize?: number;
  fontColor?: string;
  style?: StyleProp<TextStyle>;
}

/** The market's customer-service address. */
export const TavrineMail = ({
  fontSize = FONT_SIZE.fontSize13,
  fontColor = Colors.FLAMINGO_600,
  style,
}: TavrineMailProps) => (
  <Text style={[{ fontSize, color: fontColor }, style]}>{t(envConfig.SUPPORT_EMAIL_ID).trim()}</Text>
);
