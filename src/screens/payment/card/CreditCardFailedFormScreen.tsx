import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { svgIcons } from '@/assets';
import { ChangePaymentSheet, Icon, Text, useSheet } from '@/components';
import { paymentStyles } from '@/components/payment/parts/paymentStyles';
import { useStores } from '@/stores/useStores';
import { CustomSpacing, Layout } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import type { CardDetails } from '@/types/payment';
import { orderIdOf } from '@/utils/orderLookups';
import { CardEntryForm } from './CardEntryForm';
import { retryRequest } from './retryRequest';

export const CreditCardFailedFormScreen = observer(
  ({ navigation }: ScreenProps<'CreditCardFailedFormScreen'>) => {
    const { order, payment } = useStores().checkoutStore;
    // Taken when the form opens: the store goes on to the next order that is placed.
    const [{ failed, detail }] = useState({
      failed: order.placeOrdersResponse ?? order.lastOrderDetail,
      detail: order.lastOrderDetail,
    });
    const sheet = useSheet();
    // The order service takes one change of method for each order.
    const canChange = !failed?.is_payment_method_change && !detail?.is_payment_method_change;

    function retry(card: CardDetails) {
      if (!failed || !navigation.isFocused()) return;
      void order.postOrderData({
        id: orderIdOf(failed),
        data: retryRequest(failed, card, payment.usedPaymentMethod),
      });
      // On top of this form, to which a mistyped card returns.
      navigation.navigate('CheckoutStepTwoScreen');
    }

    return (
      <SafeAreaView edges={['top']} style={Layout.flex}>
        <View style={styles.notice}>
          <Icon xml={svgIcons.CARD_ISSUE_ICON} width={88} height={88} />
          <View style={Layout.flex}>
            <Text role="heading" type="baseBold16Label" style={[paymentStyles.red, styles.title]}>
              Payment Failed
            </Text>
            <Text style={paymentStyles.paragraph}>Payment process was not completed.</Text>
            <Text style={paymentStyles.paragraph}>Please try again.</Text>
          </View>
        </View>
        <CardEntryForm
          isCheckout
          onSuccessEdit={retry}
          onChangePayment={canChange ? sheet.present : undefined}
        />
        {failed ? <ChangePaymentSheet sheet={sheet} order={detail ?? failed} /> : null}
      </SafeAreaView>
    );
  },
);

const styles = StyleSheet.create({
  notice: {
    ...Layout.flexRowCenter,
    gap: CustomSpacing(16),
    padding: CustomSpacing(16),
    paddingTop: CustomSpacing(32),
  },
  title: { textTransform: 'uppercase' },
});
