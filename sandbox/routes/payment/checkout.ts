import type { BankPromotionQuery } from '@/types/offers';
import type { NewCard, PaymentMethodGroups } from '@/types/payment';
import { billOf } from '../../data/cart/bill';
import { findCart } from '../../data/cart/carts';
import { ordersOf, ownOrder } from '../../data/orders/orders';
import { bankDiscount, bankOffersOf } from '../../data/payment/bankPromotions';
import { cards, cardsOf, digitsOfCard, saveCard } from '../../data/payment/cards';
import { methodsOf } from '../../data/payment/methods';
import { found, refuse } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';
import { matching } from '../../kit/list';
import { idOf } from '../../kit/random';

/** The account that the member last named for a manual transfer. */
function payerAccount({ member }: Call) {
  const { bank_name, account_number, account_name } =
    ordersOf(member).findLast((order) => order.payment_method?.user?.account_number)?.payment_method?.user ??
    {};
  return account_number
    ? { _id: idOf(`payer ${account_number}`), bank_name, account_number, name: account_name }
    : undefined;
}

export const routes: Routes = {
  'GET /payment-methods': (call) => {
    const cart = findCart(call);
    const promoted = cart && billOf(cart).bankOffer?.method;
    const { code } = call.filter;
    const groups: PaymentMethodGroups = {};

    for (const method of matching(methodsOf(call.market), code ? { code } : {})) {
      const row = {
        ...method,
        is_use_bank_promotion: true,
        is_eligible_bank_promotion: method.code === promoted,
        user_bank_accounts: method.bank_transfer_list && payerAccount(call),
      };
      groups[method.category] = [...(groups[method.category] ?? []), row];
      if (method.is_recommended) groups.recommendation_payment_method = [row];
    }
    return groups;
  },

  'POST /payment-promotions': (call) => {
    const { total_paid = 0 } = call.body<BankPromotionQuery>();
    return bankOffersOf(call.market).map((offer) => ({
      ...offer,
      is_eligible: total_paid >= offer.min_order,
      total_paid_after_disc: total_paid - bankDiscount(offer, total_paid),
    }));
  },

  'GET /midtrans-tokens': ({ member }) => cardsOf(member),

  'POST /midtrans-token': (call) =>
    saveCard(call.member, digitsOfCard(call.body<NewCard>())) ??
    refuse(422, 'TOO_MANY_CARDS', 'No more cards can be saved'),

  'DELETE /midtrans-token/:id': (call) => {
    const card = found(
      cardsOf(call.member).find(({ _id }) => _id === call.param('id')),
      'Card',
    );
    cards.remove((other) => other === card);
    return card;
  },

  'POST /payments/callback': (call) => {
    const order = ownOrder(call, call.body<{ id_order: string }>().id_order);
    return { ...order, payment_code: order.payment_response_details?.va_number };
  },
};
