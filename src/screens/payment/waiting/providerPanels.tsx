import { InlineLink, PaymentCode, Text, VospayDescription } from '@/components';
import { isCancelled, methodCodeOf } from '@/components/payment/orderState';
import { paymentStyles } from '@/components/payment/parts/paymentStyles';
import { openProvider } from '@/components/payment/providerLink';
import { envConfig } from '@/config/envConfig';
import { getOtherPaymentContent } from '@/utils/paymentAssets';
import {
  CancelledNotice,
  ChangeMethodOffer,
  CheckStatusButton,
  OrderBox,
  RedirectNotice,
} from './panelParts';
import type { PanelProps } from './types';
import { useProviderLink } from './useProviderLink';

/** A card is paid on the issuer's page. Here its order only waits for the outcome. */
export const Card = ({ data, checkOrderStatus, gotoMyOrder }: PanelProps) => (
  <>
    <OrderBox data={data} />
    {isCancelled(data) ? (
      <CancelledNotice gotoMyOrder={gotoMyOrder} />
    ) : (
      <CheckStatusButton onPress={checkOrderStatus} />
    )}
  </>
);

export const Indomaret = ({ data, paymentCode, checkOrderStatus }: PanelProps) => (
  <>
    <PaymentCode label="Kode Pembayaran" code={paymentCode} />
    <OrderBox data={data} onWaves perforated={false} />
    <CheckStatusButton onPress={checkOrderStatus} />
  </>
);

export function Kredivo(props: PanelProps) {
  const isPayable = !isCancelled(props.data);
  const open = useProviderLink(props, isPayable);
  return (
    <>
      <OrderBox data={props.data} />
      {isPayable ? (
        <RedirectNotice headline="Kamu akan segera dialihkan ke aplikasi Kredivo..." onOpen={open} />
      ) : (
        <CancelledNotice gotoMyOrder={props.gotoMyOrder} />
      )}
    </>
  );
}

export function Vospay(props: PanelProps) {
  const { data } = props;
  useProviderLink(props, !isCancelled(data));
  return (
    <>
      <OrderBox data={data} onWaves />
      <VospayDescription />
      <Text>
        For more info{' '}
        <InlineLink style={paymentStyles.regular} onPress={() => openProvider(envConfig.VOSPAY_FAQ_URL)}>
          click here.
        </InlineLink>
      </Text>
      <CheckStatusButton onPress={props.checkOrderStatus} />
      {!data.is_payment_method_change && !props.isElapsed && (
        <ChangeMethodOffer onPress={props.changePaymentMethodPress} />
      )}
    </>
  );
}

export function Other(props: PanelProps) {
  const { data } = props;
  const code = methodCodeOf(data);
  const open = useProviderLink(props, !isCancelled(data));
  const content = getOtherPaymentContent(code, data.payment_response_details);
  const page = content && `${content.pageLabel} ${content.name}`;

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
      <OrderBox data={data} />
      {code === 'cimb_clicks' && (
        <RedirectNotice headline={`Kamu akan segera dialihkan ke ${page}...`} onOpen={open} />
      )}
      {code !== 'cimb_clicks' && page ? (
        <Text type="textBaseSmall" style={paymentStyles.centred}>
          {`Kamu akan dialihkan ke ${page} untuk menyelesaikan pembayaran`}
        </Text>
      ) : null}
      <CheckStatusButton onPress={props.checkOrderStatus} />
      {!data.is_payment_method_change && (
        <ChangeMethodOffer disabled={props.isElapsed} onPress={props.changePaymentMethodPress} />
      )}
    </>
  );
}
