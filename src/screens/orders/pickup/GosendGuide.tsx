import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Bold, Icon, type IconProps, RichText, Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { envConfig } from '@/config/envConfig';
import { Colors, CustomSpacing, FONT_SIZE, Layout } from '@/theme';

export const GosendGuide = () => (
  <View style={styles.guide}>
    <View style={styles.thread} />
    <Step number={1} picture={svgIcons.GOSEND_STEP_1}>
      <RichText style={styles.text}>
        **Download QR Code image** di atas yang nanti akan dipakai driver untuk pickup order di Tavrine Store.
      </RichText>
    </Step>
    <Step number={2} picture={svgIcons.GOSEND_STEP_2}>
      <RichText style={styles.text}>
        Setelah kamu membaca dan memahami prosedur pengambilan barang dengan GoSend, klik button **“Order
        Pickup via GoSend”**
      </RichText>
    </Step>
    <Step number={3} picture={svgIcons.GOSEND_STEP_3}>
      <RichText style={styles.text}>
        Aplikasi Gojek akan terbuka dan akan langsung menuju ke layar GoSend. Pilih **“Within City”** dan atur
        alamat penerima dan pengambilan di Tavrine Store terkait.
      </RichText>
    </Step>
    <Step number={4} picture={svgIcons.GOSEND_STEP_4}>
      <Text style={styles.text}>
        <Text type="textBaseSmallBold" style={orderStyles.red}>
          PENTING!
        </Text>{' '}
        Pada bagian pengirim {'\n'}(Sender details) :
      </Text>
      <View style={styles.sender}>
        <View style={StyleSheet.absoluteFill}>
          <Icon xml={svgIcons.PINK_INFO_BACKGROUND} width={180} height={60} />
        </View>
        <RichText style={orderStyles.caption}>Sender’s name **: Store Tavrine**</RichText>
        <Text style={orderStyles.caption}>
          Phone number <Bold>: {envConfig.SUPPORT_PHONE_ID}</Bold>
        </Text>
      </View>
    </Step>
    <Step number={5} picture={svgIcons.GOSEND_STEP_5}>
      <RichText style={styles.text}>
        Setelah kamu order dan mendapatkan driver, **segera chat driver untuk mengirimkan gambar QR Code**
        yang telah kamu download untuk driver tunjukkan ke kasir.
      </RichText>
    </Step>
  </View>
);

const Step = ({
  number,
  picture,
  children,
}: PropsWithChildren<{ number: number; picture: IconProps['xml'] }>) => (
  <View style={styles.step}>
    <View style={styles.picture}>
      <Icon xml={picture} width={128} height={128} />
      <View style={styles.disc}>
        <Text style={[orderStyles.caption, styles.number]}>{number}</Text>
      </View>
    </View>
    <View style={[orderStyles.lines, Layout.flex]}>{children}</View>
  </View>
);

const HALF_PICTURE = CustomSpacing(64);
const DISC = CustomSpacing(22);

const styles = StyleSheet.create({
  guide: { gap: CustomSpacing(48), paddingVertical: CustomSpacing(11) },
  thread: {
    position: 'absolute',
    top: HALF_PICTURE,
    bottom: HALF_PICTURE,
    left: HALF_PICTURE - 1,
    borderWidth: 1,
    borderStyle: 'dotted',
    borderColor: Colors.BUTTON_RED,
  },
  step: { ...Layout.flexRowCenter, gap: CustomSpacing(20) },
  picture: { alignItems: 'center', backgroundColor: Colors.WHITE },
  disc: {
    ...Layout.flexCenterMid,
    position: 'absolute',
    top: CustomSpacing(-10),
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    backgroundColor: Colors.BUTTON_RED,
  },
  number: { fontWeight: '500', color: Colors.WHITE },
  text: { fontSize: FONT_SIZE.small, lineHeight: CustomSpacing(22) },
  sender: {
    ...Layout.flexCenterMid,
    width: CustomSpacing(180),
    minHeight: CustomSpacing(60),
    padding: CustomSpacing(8),
    // As the picture, which large text outgrows.
    borderRadius: CustomSpacing(6),
    backgroundColor: Colors.ROSSIE_300,
  },
});
