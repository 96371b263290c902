import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSpacing } from '@/theme';
import type { SavedCard } from '@/types/payment';
import { BaseModal } from '../../BaseModal/BaseModal';
import type { SheetHandle } from '../../BaseModal/types';
import { GlobalButton } from '../../GlobalButton/GlobalButton';
import { Text } from '../../Text/Text';
import { CardRow } from './CardRow';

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
          <GlobalButton size="xlarge" label="Delete" onPress={() => onPress(data._id)} />
        </View>
      ) : null}
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: CustomSpacing(16), paddingHorizontal: CustomSpacing(16) },
});
