import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { BaseModal, GlobalButton, Icon, type SheetHandle, Text } from '@/components';
import { t } from '@/i18n';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import { unlessDoubleTap } from '@/utils/doubleTap';

interface DeleteAddressModalProps {
  innerRef: Ref<SheetHandle>;
  close: () => void;
  deleteAddress: () => void;
}

export const DeleteAddressModal = ({ innerRef, close, deleteAddress }: DeleteAddressModalProps) => (
  <BaseModal
    innerRef={innerRef}
    enableDynamicSizing
    bottomSafeAreaHeight
    headerParams={{ title: t('Delete Address') }}
    onClose={close}
  >
    <View style={styles.body}>
      <Icon xml={svgIcons.ICON_DELETEADDRESS} width={96} height={96} />
      <Text style={styles.question}>{t('Apakah kamu yakin ingin menghapus alamat ini?')}</Text>
      <View style={styles.buttons}>
        <GlobalButton
          flex
          type="outline"
          size="xlarge"
          label={t('Delete')}
          onPress={unlessDoubleTap(deleteAddress)}
        />
        <GlobalButton flex size="xlarge" label={t('Cancel')} onPress={close} />
      </View>
    </View>
  </BaseModal>
);

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: CustomSpacing(16), paddingHorizontal: PAGE_MARGIN },
  question: { textAlign: 'center' },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: CustomSpacing(12) },
});
