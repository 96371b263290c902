import { useState } from 'react';
import { View } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalButton, IconButton, Text, useSheet } from '@/components';
import { paymentStyles } from '@/components/payment/parts/paymentStyles';
import { Colors, Layout } from '@/theme';
import type { PaymentMethod, SavedCard } from '@/types/payment';
import { ModalAddCard } from '../card/ModalAddCard';
import { ModalDeleteCard } from '../card/ModalDeleteCard';
import { PaymentPage } from '../PaymentPage';
import { SavedCardRow } from './SavedCardRow';

interface CreditCardListProps {
  data: SavedCard[];
  paymentMethodData: PaymentMethod;
  onPress: (card: SavedCard) => void;
  onDelete: (cardId: string) => void;
  /** A typed card has become the chosen method. */
  onCardTaken: () => void;
}

const MOST_CARDS = 10;

export function CreditCardList({
  data,
  paymentMethodData,
  onPress,
  onDelete,
  onCardTaken,
}: CreditCardListProps) {
  const [isManaging, setManaging] = useState(false);
  const [cardToDelete, setCardToDelete] = useState<SavedCard>();
  const addSheet = useSheet();
  const deleteSheet = useSheet();
  const isFull = data.length >= MOST_CARDS;

  function askToDelete(card: SavedCard) {
    setCardToDelete(card);
    deleteSheet.present();
  }

  return (
    <PaymentPage underHeader>
      <View style={paymentStyles.lines}>
        <View style={Layout.flexRowBetween}>
          <Text role="heading" type="baseBold16Label">{`Kartu Tersimpan (${data.length})`}</Text>
          {!isManaging && (
            <IconButton
              iconSource={svgIcons.EDIT_SQUARE_PENCIL_ICON}
              width={14}
              height={14}
              onPress={() => setManaging(true)}
            >
              <Text type="textBaseSmallBold" style={paymentStyles.red}>
                Manage Card
              </Text>
            </IconButton>
          )}
        </View>
        {!isManaging && (
          <Text style={[paymentStyles.paragraph, paymentStyles.grey]}>
            Bayar dengan memilih kartu yang telah kamu simpan atau tambahkan kartu lainnya.
          </Text>
        )}
      </View>
      <View style={paymentStyles.lines}>
        {data.map((card) => (
          <SavedCardRow
            key={card._id}
            card={card}
            onPress={() => onPress(card)}
            onDelete={isManaging ? () => askToDelete(card) : undefined}
          />
        ))}
      </View>
      {isFull && isManaging ? (
        <View>
          <Text type="timeLabel" style={paymentStyles.centred}>
            Kamu hanya bisa menyimpan maksimal 10 kartu kredit/debit.
          </Text>
          <Text type="timeLabel" style={paymentStyles.centred}>
            Silahkan hapus salah satu jika ingin menambahkan kartu baru
          </Text>
        </View>
      ) : (
        <GlobalButton
          type="outline"
          size="xlarge"
          label={isFull ? 'Use another card' : 'Add new card'}
          icon={isFull ? undefined : svgIcons.PLUS_ICON}
          iconFill={Colors.BLACK_NEUTRAL_900}
          onPress={addSheet.present}
        />
      )}
      <ModalAddCard
        modalVisible={addSheet.ref}
        paymentMethodData={paymentMethodData}
        hideSaveCard={isFull}
        onManageCard={isManaging}
        onClose={addSheet.close}
        onSuccessAdd={() => {
          addSheet.close();
          onCardTaken();
        }}
      />
      <ModalDeleteCard
        modalVisible={deleteSheet.ref}
        data={cardToDelete}
        onClose={deleteSheet.close}
        onPress={(cardId) => {
          deleteSheet.close();
          onDelete(cardId);
        }}
      />
    </PaymentPage>
  );
}
