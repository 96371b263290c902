import { observer } from 'mobx-react-lite';
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import type { SelectedCard } from '@/types/payment';
import { BaseModal } from '../../BaseModal/BaseModal';
import type { SheetHandle } from '../../BaseModal/types';
import { GlobalButton } from '../../GlobalButton/GlobalButton';
import { Icon } from '../../icons/Icon';
import { Text } from '../../Text/Text';
import { CardRow } from './CardRow';
import { CvvBoxes } from './CvvBoxes';
import { cvvLength } from './cardInput';

interface ModalCvvProps {
  modalVisible: Ref<SheetHandle>;
  /** The total may be about to change. */
  isWaiting?: boolean;
  onClose: () => void;
  onPlaceOrder: (cvv: string) => void;
}

const NOTE =
  'Kami hanya menyimpan data nomor kartu dan masa berlaku. Untuk melanjutkan transaksi, masukkan kembali CVV untuk konfirmasi.';

/** Asks the CVV of the chosen saved card. The digits last only as long as the sheet is open. */
export const ModalCvv = observer(({ modalVisible, isWaiting, onClose, onPlaceOrder }: ModalCvvProps) => {
  const { selectedCC } = useStores().checkoutStore.payment;

  return (
    <BaseModal
      innerRef={modalVisible}
      enableDynamicSizing
      bottomSafeAreaHeight
      headerParams={{ title: 'KONFIRMASI' }}
      onClose={onClose}
    >
      <CvvForm
        card={selectedCC}
        isWaiting={isWaiting}
        onConfirm={(cvv) => {
          onPlaceOrder(cvv);
          onClose();
        }}
      />
    </BaseModal>
  );
});

interface CvvFormProps extends Pick<ModalCvvProps, 'isWaiting'> {
  card: SelectedCard | null;
  onConfirm: (cvv: string) => void;
}

function CvvForm({ card, isWaiting, onConfirm }: CvvFormProps) {
  const [digits, setDigits] = useState(() => Array<string>(cvvLength(card?.masked_card)).fill(''));

  return (
    <View style={styles.body}>
      {card ? <CardRow maskedCard={card.masked_card} label="CARD NUMBER" /> : null}
      <View style={styles.row}>
        <Text type="textBaseBold">CVV</Text>
        <CvvBoxes digits={digits} onChange={setDigits} />
        <Icon xml={svgIcons.CC_ICON} width={40} height={28} />
      </View>
      <View style={styles.note}>
        <Icon xml={svgIcons.ICON_INFO_PINK_BASIC} width={16} height={16} />
        <Text type="textBaseSmall" style={styles.noteText}>
          {NOTE}
        </Text>
      </View>
      <GlobalButton
        size="xlarge"
        label="Confirm"
        disabled={isWaiting || !digits.every(Boolean)}
        onPress={() => onConfirm(digits.join(''))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: CustomSpacing(16), paddingHorizontal: PAGE_MARGIN },
  row: { ...Layout.flexRowCenter, gap: CustomSpacing(12) },
  note: { flexDirection: 'row', gap: CustomSpacing(8) },
  noteText: { flex: 1, lineHeight: CustomSpacing(17), color: Colors.CHARCOAL_600 },
});
