import { observer } from 'mobx-react-lite';
import { ErrorPlaceholder, LoadingOverlay } from '@/components';
import { useStores } from '@/stores/useStores';
import { Layout } from '@/theme';
import { useWaitingOrder } from './useWaitingOrder';
import { WaitingOrder } from './WaitingOrder';

export const WaitingforPaymentScreen = observer(() => {
  const { lastOrderDetail, getOrderDetailError } = useStores().checkoutStore.order;
  const { isElapsed, refetch, triggerCallback } = useWaitingOrder();

  if (lastOrderDetail)
    return <WaitingOrder data={lastOrderDetail} isElapsed={isElapsed} triggerCallback={triggerCallback} />;
  if (getOrderDetailError)
    return <ErrorPlaceholder style={[Layout.flex, Layout.flexMid]} onPressButton={refetch} />;
  return <LoadingOverlay show />;
});
