import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { CustomSpacing } from '@/theme';
import type { Voucher } from '@/types/offers';
import { BaseModal } from '../BaseModal/BaseModal';
import type { Sheet } from '../BaseModal/useSheet';
import { VoucherPromoItem } from './VoucherPromoItem';

export function ModalSpecialVoucher({ sheet, content }: { sheet: Sheet; content: Voucher[] }) {
  const [expandedId, setExpandedId] = useState('');

  function toggle(id: string) {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setExpandedId(id === expandedId ? '' : id);
  }

  function close() {
    sheet.close();
    setExpandedId('');
  }

  return (
    <BaseModal
      innerRef={sheet.ref}
      scrollable
      withToast
      disablePandown
      snapList={['80%']}
      headerParams={{ title: t('Special Promo').toUpperCase() }}
      onClose={close}
    >
      <View style={styles.list}>
        {content.map((voucher) => (
          <VoucherPromoItem
            key={voucher._id}
            data={voucher}
            visible={voucher._id === expandedId}
            onPress={toggle}
          />
        ))}
      </View>
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  list: { gap: CustomSpacing(16), padding: CustomSpacing(16), paddingBottom: CustomSpacing(120) },
});
