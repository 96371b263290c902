import { Pressable, StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { Image, Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';

export const QueueNumber = ({ number }: { number?: string }) => (
  <View style={[orderStyles.ends, styles.queue]}>
    <View style={styles.badge} />
    <Text type="textBaseBold" style={orderStyles.shrink}>
      Queue number / Nomor antria
    </Text>
    <Text type="baseBold16Label" style={styles.white}>
      #{number}
    </Text>
  </View>
);

/** What the cashier scans, with the same code in letters. */
export const DrawnCode = ({ code }: { code?: string }) => (
  <View style={[orderStyles.lines, Layout.flexCenter]}>
    {code ? (
      <View accessible role="img" aria-label={`QR ${code}`} style={styles.drawn}>
        <QRCode value={code} size={SIDE} />
      </View>
    ) : null}
    <Text type="textBaseSmall">{t('Nomor Pesanan')}</Text>
    <Text type="baseBold16Label" style={styles.letters}>
      {code}
    </Text>
  </View>
);

/** A code that the back end has drawn. */
export const PicturedCode = ({ url }: { url?: string }) => (
  <Image source={{ uri: url }} accessibilityLabel="QR" style={styles.pictured} />
);

export const ReadyToPickupVNBottom = ({
  reference_code,
  onPress,
}: {
  reference_code?: string;
  onPress: () => void;
}) => (
  <Pressable role="button" style={[orderStyles.ends, styles.footerCard]} onPress={onPress}>
    <View style={styles.disc} />
    <Text style={[orderStyles.paragraph, styles.white, styles.footerText]}>
      Đưa mã QR này cho nhân viên tại cửa hàng để nhận đơn hàng của bạn
    </Text>
    <View>{reference_code ? <QRCode value={reference_code} size={CustomSpacing(33)} /> : null}</View>
  </Pressable>
);

const SIDE = CustomSpacing(200);
const DISC = CustomSpacing(94);
const disc = { position: 'absolute', width: DISC, height: DISC, borderRadius: DISC / 2 } as const;

const styles = StyleSheet.create({
  white: { color: Colors.WHITE },
  queue: {
    height: CustomSpacing(38),
    paddingHorizontal: CustomSpacing(9),
    overflow: 'hidden',
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.NEUTRAL_100,
  },
  badge: { ...disc, right: CustomSpacing(-16), backgroundColor: Colors.FLAMINGO },
  drawn: { marginBottom: CustomSpacing(12) },
  letters: { letterSpacing: 1.23 },
  pictured: { alignSelf: 'center', width: SIDE, height: SIDE },
  footerCard: {
    paddingVertical: CustomSpacing(12),
    paddingHorizontal: CustomSpacing(16),
    overflow: 'hidden',
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.LIGHT_CRIMSON,
  },
  footerText: { maxWidth: '70%' },
  disc: { ...disc, top: CustomSpacing(-22), right: CustomSpacing(-20), backgroundColor: Colors.ROSSIE_200 },
});
