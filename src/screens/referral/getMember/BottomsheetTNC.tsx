import { StyleSheet } from 'react-native';
import { BaseModal, HStack, HtmlText, type Sheet, Text, VStack } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_FAMILY, FONT_SIZE } from '@/theme';
import { isVietnam } from '@/utils/session';

const TERMS = {
  id: [
    'Undangan dalam program <b>Member Get Member</b> hanya dapat diberikan oleh member Kivo.',
    'Teman yang diundang dalam program <b>Member Get Member</b> akan menerima link referral untuk mendaftar.',
    'Teman yang diundang dalam program <b>Member Get Member</b> hanya dapat mendaftar dengan email undangan dari satu member Kivo.',
  ],
  vn: [
    'Mọi khách hàng có tài khoản Tavrine đều có thể tham gia chương trình Giới thiệu bạn bè.',
    'Người được mời sẽ nhận liên kết giới thiệu để đăng ký. Lời mời thành công khi người đó đăng ký và xác thực số điện thoại; khi đó người giới thiệu nhận <b>+100</b> điểm Kivo.',
    'Người được mời phải đăng ký bằng liên kết giới thiệu của một thành viên Tavrine.',
  ],
};

const CLAUSE = { fontSize: FONT_SIZE.regular, lineHeight: CustomSpacing(21) };

export const BottomsheetTNC = ({ sheet }: { sheet: Sheet }) => (
  <BaseModal
    enableDynamicSizing
    bottomSafeAreaHeight
    innerRef={sheet.ref}
    headerParams={{ title: t('GET_MEMBER_TNC_MODAL_TITLE_TEXT').toUpperCase() }}
    onClose={sheet.close}
  >
    <VStack gap={CustomSpacing(12)} horizontal={CustomSpacing(16)} bottom={CustomSpacing(16)}>
      {TERMS[isVietnam() ? 'vn' : 'id'].map((clause) => (
        <HStack key={clause} gap={CustomSpacing(8)}>
          <Text style={CLAUSE}>•</Text>
          <VStack flex={1}>
            <HtmlText html={clause} baseStyle={CLAUSE} />
          </VStack>
        </HStack>
      ))}
      <Text style={styles.note}>{t('GET_MEMBER_TNC_MODAL_NOTE_TEXT')}</Text>
    </VStack>
  </BaseModal>
);

const styles = StyleSheet.create({
  note: { color: Colors.CHARCOAL_400, fontFamily: FONT_FAMILY.LATO_ITALIC, fontSize: FONT_SIZE.small },
});
