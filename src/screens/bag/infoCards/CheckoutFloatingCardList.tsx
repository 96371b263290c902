import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import { Carousel } from '@/components/Carousel/Carousel';
import { useStores } from '@/stores/useStores';
import { Colors } from '@/theme';
import type { Cart } from '@/types/cart';
import type { ShippingOptions } from '@/types/shipping';
import { CheckoutCardItem } from './CheckoutCardItem';
import { infoCardsOf } from './infoCards';

export const CheckoutFloatingCardList = observer(
  (props: { data: Cart; shipping: ShippingOptions | null }) => {
    const { data, shipping } = props;
    const isVerified = Boolean(useStores().reviewStore.account.getUsersAccountResponse?.is_verified_phone);
    const cards = useMemo(
      () => infoCardsOf(data, shipping?.regular, isVerified),
      [data, shipping, isVerified],
    );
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
  },
);
