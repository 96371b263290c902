import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import { Carousel } from '@/components';
import { useStores } from '@/stores/useStores';
import { Colors } from '@/theme';
import type { Cart } from '@/types/cart';
import { CheckoutCardItem } from './CheckoutCardItem';
import { infoCardsOf } from './infoCards';

export const CheckoutFloatingCardList = observer(({ data }: { data: Cart }) => {
  const { reviewStore, shopStore } = useStores();
  const account = reviewStore.account.getUsersAccountResponse;
  const { currentOptions, getCartShippingResponse: shipping } = shopStore.delivery;
  const isVerified = !account || Boolean(account.is_verified_phone);
  const newest = useMemo(
    () => infoCardsOf(data, shipping?.regular, isVerified),
    [data, shipping, isVerified],
  );
  const [cards, setCards] = useState(newest);
  // While the fees are asked for anew, the earlier cards keep the lines below in their place.
  if (cards !== newest && shipping === currentOptions) setCards(newest);
  const [current, setCurrent] = useState(0);
  if (cards.length === 0) return null;

  return (
    <LinearGradient colors={[Colors.LAVENDER_BLUSH_800, Colors.WHITE]}>
      <Carousel
        data={cards}
        autoScrollDelay={4000}
        customSpacer={4}
        renderItem={({ item, index }) => <CheckoutCardItem card={item} isFocus={index === current} />}
        checkActiveIndex={setCurrent}
      />
    </LinearGradient>
  );
});
