import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { LoadingOverlay } from '@/components';
import { useStores } from '@/stores/useStores';
import type { ScreenProps } from '@/types/navigation';
import type { SavedCard } from '@/types/payment';
import { CardEntryForm } from '../card/CardEntryForm';
import { CreditCardList } from './CreditCardList';
import { useMethodEntry } from './useMethodEntry';

export const CreditCardFormScreen = observer(({ route }: ScreenProps<'CreditCardFormScreen'>) => {
  const { data, usedPromotion, isVietnam } = route.params;
  const { cards, payment } = useStores().checkoutStore;
  const { confirm, leave } = useMethodEntry(route.params);
  // Only the first fetch hides the page: the one after a change would close its sheet and end manage mode.
  const [isOpening, setOpening] = useState(!isVietnam);

  useEffect(() => {
    if (!isVietnam) void cards.getCardSavedData(usedPromotion).then(() => setOpening(false));
  }, [cards, usedPromotion, isVietnam]);

  function choose(card: SavedCard) {
    payment.setSelectedCC(card);
    confirm({ save_token_id: card.saved_token_id, card_number: card.masked_card });
  }

  if (isOpening) return <LoadingOverlay show />;
  if (!cards.getCardSavedResponse?.length) return <CardEntryForm paymentData={data} onSuccessEdit={leave} />;
  return (
    <CreditCardList
      data={cards.getCardSavedResponse}
      paymentMethodData={data}
      onPress={choose}
      onDelete={(id) => cards.deleteCardData({ id })}
      onCardTaken={leave}
    />
  );
});
