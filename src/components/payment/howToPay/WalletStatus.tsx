import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useStores } from '@/stores/useStores';
import type { Order } from '@/types/order';
import type { PaymentRetry } from '@/types/payment';
import { orderIdOf } from '@/utils/orderLookups';
import { GlobalButton } from '../../GlobalButton/GlobalButton';
import { InlineLink } from '../../InlineLink/InlineLink';
import { Text } from '../../Text/Text';
import { methodCodeOf } from '../orderState';
import { PaymentFailedBox } from '../parts/notices';
import { paymentStyles as styles } from '../parts/paymentStyles';
import { RichText } from '../parts/RichText';
import { openProvider } from '../providerLink';

interface WalletStatusProps {
  data: Order;
  /** The app in which the user confirms; a pay-later service has none. */
  wallet?: string;
  link?: string;
}

/** Asks for the confirmation in the wallet's app, or offers to retry a payment that timed out. */
export function WalletStatus({ data, wallet, link }: WalletStatusProps) {
  const navigation = useNavigation();
  const { order } = useStores().checkoutStore;
  // A retry does not refresh `data`.
  const [retried, setRetried] = useState<PaymentRetry>();
  const code = methodCodeOf(data);
  const url = retried?.redirect_url_http || link;

  function retry() {
    if (order.retryOrderLoading) return;
    void order.retryOrderData({
      idOrder: orderIdOf(data),
      onSuccess: (answer) => {
        setRetried(answer ?? {});
        if (!navigation.isFocused()) return;
        // Or else a waiting page further down the stack would open it a second time.
        order.claimProviderOpening();
        void openProvider(answer?.redirect_url_http);
      },
    });
  }

  if (data.is_retry_payment && !retried && code !== 'dana') {
    return (
      <>
        <PaymentFailedBox />
        <GlobalButton size="xlarge" label="RETRY" onPress={retry} />
      </>
    );
  }
  if (!wallet) return null;
  return (
    <>
      <RichText style={[styles.centred, styles.grey]}>
        {`Kamu hanya memiliki waktu **30 detik** untuk konfirmasi pembayaran di aplikasi ${wallet}`}
      </RichText>
      <Text style={styles.centred}>
        Menunggu konfirmasi dari aplikasi {wallet} atau{' '}
        <InlineLink
          disabled={!url}
          style={[styles.red, code !== 'gopay' && styles.regular]}
          onPress={() => openProvider(url)}
        >
          klik link berikut
        </InlineLink>{' '}
        ini untuk direct ke aplikasi {wallet}
      </Text>
    </>
  );
}
