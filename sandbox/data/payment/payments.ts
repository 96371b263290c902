import type { Order } from '@/types/order';
import type { PaymentChoice } from '@/types/payment';
import { refuse } from '../../kit/answers';
import { origin } from '../../kit/origin';
import { hash } from '../../kit/random';
import { inHours } from '../../kit/time';
import type { Market } from '../accounts';
import { type MemberOrder, moveOrder } from '../orders/buildOrder';
import { PICKUP_NOTICES } from '../orders/orderParts';
import { cardsOf, DECLINED_ENDING, digitsOfCard, isCvv, refuseCard, saveCard } from './cards';
import { type Method, methodsOf } from './methods';
import { notifyPayment } from './notifications';

type Buyer = { _id: string };
type Choice = Partial<PaymentChoice> & { payment_id?: string };

export interface Payment {
  method: Method;
  choice: Choice;
  /** The card's number, masked when it is a saved one, or the wallet's phone number. */
  number?: string;
}

/** An account or a code can be paid to until the next day; a provider's own page ends earlier. */
const HOURS_TO_PAY = { transfer: 24, page: 0.5 };

function cardNumberOf(buyer: Buyer, choice: Choice) {
  if (!choice.save_token_id) return digitsOfCard(choice);
  const card = cardsOf(buyer).find(({ saved_token_id }) => saved_token_id === choice.save_token_id);
  return card && !card.is_expired && isCvv(choice.card_cvv) ? card.masked_card : refuseCard();
}

/** The payment that a request names, refused unless it has what its method needs. */
export function checkedPayment(buyer: Buyer, market: Market, choice: Choice): Payment {
  const id = choice.payment_id ?? choice.id_payment_method;
  const method =
    methodsOf(market).find(({ _id, code }) => _id === id && code === choice.payment_method) ??
    refuse(422, 'INVALID_PAYMENT_METHOD', 'Please choose a payment method');

  if (method.code === 'credit_debit_card') return { method, choice, number: cardNumberOf(buyer, choice) };
  if (['ovo', 'atome'].includes(method.code) && !choice.phone_no)
    refuse(422, 'INVALID_PHONE', 'A phone number is required');
  return { method, choice, number: choice.phone_no };
}

/** What the provider gives the app to finish the payment with. Every link leads to the sandbox's own page. */
export function providerAnswer({
  _id,
  payment_method,
}: Order): Pick<Order, 'payment_response' | 'payment_response_details'> {
  const code = payment_method?.code ?? '';
  const page = `${origin()}/pay/${_id}`;
  const expiry_date = inHours(HOURS_TO_PAY.transfer);
  const payment_code = `8808${String(hash(_id)).padStart(10, '0')}`;

  if (code.includes('virtual_account')) {
    return {
      payment_response: { payment_code },
      payment_response_details: { expiry_date, va_number: payment_code },
    };
  }
  if (code === 'indomaret')
    return { payment_response: { payment_code }, payment_response_details: { expiry_date } };
  if (code === 'bank_transfer') return { payment_response: {}, payment_response_details: { expiry_date } };
  return {
    payment_response: {
      redirect_url: code === 'credit_debit_card' ? `${page}/3ds` : page,
      redirect_url_app: page,
      redirect_url_http: page,
      actions: [{ name: 'deeplink-redirect', url: page }],
      payment_response: { paymentLinkUrl: page },
    },
    payment_response_details: {
      expiry_date: inHours(HOURS_TO_PAY.page),
      web_url: page,
      app_deeplink: page,
    },
  };
}

export const awaitsPayment = ({ kivo_state }: Order) =>
  kivo_state === 'Waiting payment' || kivo_state === 'Payment verification';

/** The provider's verdict on an order that waits for payment. */
export function settlePayment(order: MemberOrder, isAccepted: boolean) {
  if (!awaitsPayment(order)) return order;
  moveOrder(order, isAccepted ? 'Payment accepted' : 'Cancelled');
  if (!isAccepted) order.state = { name: 'Payment Failure' };
  else if (order.self_pick_up_message) order.self_pick_up_message = PICKUP_NOTICES.paid[order.market];
  notifyPayment(order.user_id, { status: isAccepted ? 'Payment Accepted' : 'Payment Failed' });
  return order;
}

export function startPayment(order: MemberOrder, { method, choice, number }: Payment) {
  const { bank_name, account_name, account_number } = choice;
  const { bank, ...account } = method.bank_transfer_list ?? {};
  order.payment_method = {
    id: method._id,
    code: method.code,
    name: method.name,
    ...(bank && {
      user: { bank_name, account_name, account_number },
      tavrine: { ...account, bank_id: bank.id, bank_name: bank.name },
    }),
  };
  if (order.kivo_state !== 'Waiting payment') moveOrder(order, 'Waiting payment');
  if (method.code === 'cash_on_delivery') return moveOrder(order, 'Order Verified');
  if (method.code === 'gift_card') return settlePayment(order, true);

  Object.assign(order, providerAnswer(order));
  const isCard = method.code === 'credit_debit_card';
  if (!number?.endsWith(DECLINED_ENDING)) {
    if (isCard && number && choice.save_cc && !choice.save_token_id) saveCard({ _id: order.user_id }, number);
    return order;
  }

  settlePayment(order, false);
  const innerError = { id_order: order._id, response: { message_desc: 'The account is not registered' } };
  return isCard ? order : refuse(402, 'PAYMENT_FAILED', 'The payment was declined', { innerError });
}
