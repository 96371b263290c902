import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, InlineLink, PolicyLinks, Text } from '@/components';
import { formStyles } from '@/components/account/formStyles';
import { CustomSpacing, FONT_SIZE, Layout } from '@/theme';

export const TermsLine = () => (
  <PolicyLinks>
    {({ onPressTermOfService, onPressPrivacyPolicy }) => (
      <Text style={[formStyles.centred, formStyles.smallPrint]}>
        Bằng việc đăng nhập, bạn đã đồng ý với{' '}
        <InlineLink onPress={onPressTermOfService}>Điều khoản dịch vụ</InlineLink> &{' '}
        <InlineLink onPress={onPressPrivacyPolicy}>Chính sách bảo mật</InlineLink> của Tavrine
      </Text>
    )}
  </PolicyLinks>
);

export const FirstOrderTeaser = () => (
  <View style={Layout.flexCenter}>
    <Icon xml={svgIcons.BG_VOUCHER_LOGIN_VN} width={220} height={91.5} />
    <View style={styles.offer}>
      <Icon xml={svgIcons.BG_ICON_VOUCHER_LOGIN_VN} width={35} height={35} />
      <View>
        <Text type="textBaseBold" style={[formStyles.red, styles.headline]}>
          NHẬN ƯU ĐÃI
        </Text>
        <Text type="textBaseSmall">cho đơn hàng đầu tiên</Text>
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  offer: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: CustomSpacing(8),
  },
  headline: { fontSize: FONT_SIZE.medium },
});
