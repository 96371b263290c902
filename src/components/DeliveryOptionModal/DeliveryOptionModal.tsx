import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/i18n';
import { CustomSpacing, FONT_SIZE, Layout } from '@/theme';
import { isVietnam } from '@/utils/session';
import { BaseModal } from '../BaseModal/BaseModal';
import type { SheetHandle } from '../BaseModal/types';
import { HStack, VStack } from '../Stack/Stack';
import { Text } from '../Text/Text';

const INDONESIA = [
  'Pengiriman dilakukan pada hari Senin s.d. Jumat (08.00-17.00 WIB)',
  'Tidak ada pengiriman di hari Sabtu, Minggu dan Libur Nasional',
  'Pemesanan setelah jam 5 sore akan diproses di hari kerja berikutnya',
  'Pemesanan dengan express delivery akan diproses di hari yang sama setelah pembayaran terverifikasi',
];

const VIETNAM = [
  'Giao hàng chuẩn (Áp dụng trên toàn quốc): Sản phẩm sẽ được giao đến bạn trong giờ hành chính (08:00 đến 17:00) các ngày trong tuần trừ thứ bảy, chủ nhật và các ngày lễ.',
  'Giao nhanh trong ngày (Áp dụng tại thành phố Hồ Chí Minh): Giao nhanh trong ngày khi đặt trước 13:30 (trừ CN), sau 13:30 sẽ được giao vào ngày hôm sau.',
];

/** When parcels travel in the user's market. */
export function DeliveryOptionModal({ innerRef, close }: { innerRef: Ref<SheetHandle>; close: () => void }) {
  return (
    <BaseModal
      innerRef={innerRef}
      enableDynamicSizing
      bottomSafeAreaHeight
      headerParams={{ title: t('DELIVERY_WORKING_HOURS'), titleStyle: styles.title }}
      onClose={close}
    >
      <VStack role="list" top={CustomSpacing(9)} horizontal={CustomSpacing(16)}>
        {(isVietnam() ? VIETNAM : INDONESIA).map((rule) => (
          <HStack key={rule} role="listitem" gap={CustomSpacing(6)} bottom={CustomSpacing(12)}>
            <Text style={styles.rule}>{'• '}</Text>
            <Text style={[styles.rule, Layout.flex]}>{rule}</Text>
          </HStack>
        ))}
      </VStack>
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  title: { textTransform: 'capitalize' },
  rule: { fontSize: FONT_SIZE.fontSize13, lineHeight: CustomSpacing(20) },
});
