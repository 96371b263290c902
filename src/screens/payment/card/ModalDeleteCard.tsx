import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseModal, CardRow, GlobalButton, type SheetHandle, Text } from '@/components';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { SavedCard } from '@/types/payment';
import { unlessDoubleTap } from '@/utils/doubleTap';

interface ModalDeleteCardProps {
  modalVisible: Ref<SheetHandle>;
  onClose: () => void;
  data?: SavedCard | null;
  onPress: (cardId: string) => void;
}

export function ModalDeleteCard({ modalVisible, onClose, data, onPress }: ModalDeleteCardProps) {
  // The handle exists without a card, so that the caller can choose one and present in the same tap.
  return (
    <BaseModal
      innerRef={modalVisible}
      enableDynamicSizing
      bottomSafeAreaHeight
      headerParams={data ? { title: 'DELETE CARD' } : undefined}
      onClose={onClose}
    >
      {data ? (
        <View style={styles.body}>
          <Text>Kamu yakin ingin menghapus kartu ini?</Text>
          <CardRow maskedCard={data.masked_card} label="Card Number" />
          <GlobalButton size="xlarge" label="Delete" onPress={unlessDoubleTap(() => onPress(data._id))} />
        </View>
      ) : null}
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: CustomSpacing(16), paddingHorizontal: PAGE_MARGIN },
});
