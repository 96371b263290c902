import { observer } from 'mobx-react-lite';
import { useCallback, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSame } from '@/hooks/useSame';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { OrderPaymentMethod } from '@/types/order';
import type { PaymentMethod } from '@/types/payment';
import { Divider } from '../../Divider/Divider';
import { LoadingOverlay } from '../../LoadingOverlay/LoadingOverlay';
import { LoadFailure } from '../../placeholders/LoadFailure';
import { Text } from '../../Text/Text';
import { CATEGORY_TITLES, rowState } from './methodRules';
import { PaymentMethodRow } from './PaymentMethodRow';

interface PaymentMethodListProps {
  cartId?: string;
  usedMethod?: OrderPaymentMethod;
  hasPromotion: boolean;
  isPickup: boolean;
  onChoose: (method: PaymentMethod) => void;
}

/** Fetches the methods anew whenever it is mounted. */
export const PaymentMethodList = observer(
  ({ cartId, usedMethod, onChoose, ...terms }: PaymentMethodListProps) => {
    const { payment } = useStores().checkoutStore;
    const query = useSame({ cartId, payment_code: usedMethod?.code, id_payment_method: usedMethod?.id });
    const load = useCallback(() => void payment.getPaymentMethodData(query), [payment, query]);
    // Before the first paint, so that the list of another cart is never on show.
    useLayoutEffect(load, [load]);

    const groups = payment.getPaymentMethodResponse;
    if (payment.getPaymentMethodError && !groups) return <LoadFailure onRetry={load} />;
    if (payment.getPaymentMethodLoading || !groups) {
      return (
        <View style={styles.empty}>
          <LoadingOverlay show={payment.getPaymentMethodLoading} />
        </View>
      );
    }

    return CATEGORY_TITLES.map(([category, title], index) => {
      const rows = groups[category];
      if (!rows?.length) return null;
      return (
        <View key={category}>
          {index > 0 && <Divider size={8} />}
          <View style={styles.group}>
            <Text role="heading" type="textBaseBold" style={styles.title}>
              {t(title)}
            </Text>
            {rows.map((method) => (
              <PaymentMethodRow
                key={method._id}
                method={method}
                {...rowState(method, terms)}
                onPress={() => onChoose(method)}
              />
            ))}
          </View>
        </View>
      );
    });
  },
);

const styles = StyleSheet.create({
  empty: { height: CustomSpacing(420) },
  group: { paddingHorizontal: PAGE_MARGIN, paddingVertical: CustomSpacing(12) },
  title: { marginBottom: CustomSpacing(4) },
});
