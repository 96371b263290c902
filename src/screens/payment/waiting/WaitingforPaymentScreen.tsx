import { observer } from 'mobx-react-lite';
import { ErrorPlaceholder, LoadingOverlay } from '@/components';
import { useStores } from '@/stores/useStores';
import { Layout } from '@/theme';
import { useWaitingOrder } from './useWaitingOrder';
import { WaitingOrder } from './WaitingOrder';

export const WaitingforPaymentScreen = observer(() => {
  const { lastOrderDetail, getOrderDetailError } = useStores().checkoutStore.order;
  const watch = useWaitingOrder();

  if (lastOrderDetail) return <WaitingOrder data={lastOrderDetail} {...watch} />;
  if (getOrderDetailError)
    return <ErrorPlaceholder style={[Layout.flex, Layout.flexMid]} onPressButton={watch.refetch} />;
  return <LoadingOverlay show />;
});
