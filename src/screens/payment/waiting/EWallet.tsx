import { useEffect, useLayoutEffect } from 'react';
import { GlobalButton, LoadingOverlay, PaymentFailedBox } from '@/components';
import { isCancelled, isVietnamWallet, methodCodeOf } from '@/components/payment/orderState';
import { traitsOf } from '@/config/paymentTypes';
import { useStableCallback } from '@/hooks/useStableCallback';
import { t } from '@/i18n';
import { CancelledNotice, ChangeMethodOffer, OrderBox, RedirectNotice } from './panelParts';
import type { PanelProps } from './types';
import { useProviderLink } from './useProviderLink';
import { useWalletExpiry, WalletCountdown } from './WalletCountdown';

const REDIRECT = 'Kamu akan segera dialihkan ke aplikasi';

export function EWallet(props: PanelProps) {
  const { data, refetch } = props;
  const code = methodCodeOf(data);
  const { expiry, isWaiting, isOver, isExpired } = useWalletExpiry(data, props.unpaidAt);
  const open = useProviderLink(props, isWaiting, { askFirst: false });

  useEffect(() => {
    if (isOver) refetch();
  }, [isOver, refetch]);

  const reportTimeout = useStableCallback(props.onTimeout);
  // In the same frame, or the page would show its own notice beside this one.
  useLayoutEffect(() => {
    if (isExpired) reportTimeout();
  }, [isExpired, reportTimeout]);

  if (isExpired) {
    return (
      <>
        <PaymentFailedBox />
        <OrderBox data={data} />
        {props.isVietnam && <GlobalButton size="xlarge" label="Về trang chủ" onPress={props.goHome} />}
        {traitsOf(code).isRetryable && (
          <GlobalButton size="xlarge" label="Retry" onPress={props.retryPayment} />
        )}
        {props.isEligibleChangePayment && !traitsOf(code).isPayLater && (
          <ChangeMethodOffer onPress={props.changePaymentMethodPress} />
        )}
      </>
    );
  }
  if (isCancelled(data)) {
    return (
      <>
        <OrderBox data={data} />
        <CancelledNotice gotoMyOrder={props.gotoMyOrder} />
      </>
    );
  }
  return (
    <>
      {/* While the expiry is not known, zeros would read as no time left. */}
      {(expiry > 0 || !isWaiting) && <WalletCountdown expiry={expiry} />}
      <OrderBox data={data} />
      <LoadingOverlay show={isOver && !props.isUnanswered} fillAbsolute={false} />
      {!isOver && (
        <RedirectNotice
          headline={isVietnamWallet(code) ? t(REDIRECT) : `${REDIRECT} ${data.payment_method?.name ?? ''}...`}
          onOpen={open}
        />
      )}
    </>
  );
}
