import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, LoadingOverlay, Spacer, Text } from '@/components';
import { paymentStyles } from '@/components/payment/parts/paymentStyles';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CustomSpacing, Layout } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { PageTitle } from '../PageTitle';
import { useProcessing } from './useProcessing';

export const CheckoutStepTwoScreen = observer(({ route }: ScreenProps<'CheckoutStepTwoScreen'>) => {
  const { order } = useStores().checkoutStore;
  useProcessing();

  if (route.params?.checkEgiftZero === 0) return <LoadingOverlay full show={order.placeOrdersLoading} />;
  return (
    <View style={styles.page}>
      <View style={styles.middle}>
        <PageTitle>{t('Processing Payment')}</PageTitle>
        <Icon xml={svgIcons.PROCESSING_PAYMENT} width={140} height={140} />
        <Text style={paymentStyles.centred}>
          {t('Sit back and hold tight while we’re processing your payment...')}
        </Text>
      </View>
      <Icon xml={svgIcons.SECURE_PAYMENT_ICON} width={32} height={32} />
      <Spacer bottomSafeAreaHeight />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingHorizontal: CustomSpacing(24) },
  middle: { flex: 1, ...Layout.flexCenterMid, gap: CustomSpacing(24) },
});
