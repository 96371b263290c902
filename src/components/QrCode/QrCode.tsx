import { type StyleProp, View, type ViewStyle } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { CustomSpacing } from '@/theme';

interface QrCodeProps {
  value: string;
  /** In design units. */
  size: number;
  style?: StyleProp<ViewStyle>;
}

export const QrCode = ({ value, size, style }: QrCodeProps) => (
  <View accessible role="img" accessibilityLabel={`QR: ${value}`} style={style}>
    <QRCode value={value} size={CustomSpacing(size)} />
  </View>
);
