import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox, InlineLink, PolicyLinks, Text } from '@/components';
import { formStyles } from '@/components/account/formStyles';
import { CustomSpacing, Layout } from '@/theme';

export const NO_CONSENTS = { terms: false, marketing: false, sharing: false };

type Consents = typeof NO_CONSENTS;

const LEADS: Record<keyof Consents, string> = {
  terms: 'Tất cả các điều khoản và điều kiện được quy định tại',
  marketing:
    'Cho phép Công ty sử dụng dữ liệu cá nhân để tiến hành các hoạt động khuyến mại, quảng cáo có liên quan bằng email, điện thoại, hoặc hình thức tương tự và các hoạt động thương mại khác được quy định tại',
  sharing:
    'Cho phép Công ty chia sẻ, tiết lộ hoặc chuyển thông tin cho bên thứ ba cho các hoạt động được quy định tại',
};

export function VietnamConsents({
  value,
  onChange,
}: {
  value: Consents;
  onChange: (value: Consents) => void;
}) {
  const row = (name: keyof Consents, ending: ReactNode) => (
    <View style={styles.row}>
      <CheckBox
        checked={value[name]}
        accessibilityLabel={LEADS[name]}
        onChange={(checked) => onChange({ ...value, [name]: checked })}
      />
      <Text style={[formStyles.smallPrint, Layout.flex]}>
        {LEADS[name]} {ending}
      </Text>
    </View>
  );

  return (
    <PolicyLinks>
      {({ onPressTermOfService, onPressPrivacyPolicy }) => (
        <View style={styles.block}>
          <Text type="textBaseBold">Bằng cách chọn vào ô bên dưới, bạn đồng ý:</Text>
          {row(
            'terms',
            <>
              <InlineLink onPress={onPressTermOfService}>Điều khoản Dịch vụ</InlineLink> và{' '}
              <InlineLink onPress={onPressPrivacyPolicy}>Chính sách Quyền Riêng Tư của Công ty</InlineLink> để
              giao kết và tạo thuận lợi cho các giao dịch với Công ty (nếu có);
            </>,
          )}
          {row(
            'marketing',
            <InlineLink onPress={onPressPrivacyPolicy}>Chính sách Quyền Riêng Tư;</InlineLink>,
          )}
          {row('sharing', <InlineLink onPress={onPressPrivacyPolicy}>Chính sách Quyền Riêng Tư.</InlineLink>)}
        </View>
      )}
    </PolicyLinks>
  );
}

const styles = StyleSheet.create({
  block: { gap: CustomSpacing(12) },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: CustomSpacing(4) },
});
