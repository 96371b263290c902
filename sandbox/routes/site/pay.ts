/*
 * Shows the pages on which a sandbox order is paid or declined, either directly or with a 3-D
 * Secure code. A GET shows a form while the order awaits payment and its outcome afterwards; a
 * POST settles the order through settlePayment and shows the outcome at once. Any answer other
 * than 'pay', and any code other than ONE_TIME_CODE, counts as a refusal to pay.
 */
import { ONE_TIME_CODE } from '../../data/accounts';
import { priceText } from '../../data/catalog/prices';
import type { MemberOrder } from '../../data/orders/buildOrder';
import { orders } from '../../data/orders/orders';
import { awaitsPayment, settlePayment } from '../../data/payment/payments';
import { content, escapeHtml, found } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';

/**
 * Title and body go into the HTML as they are, because the body holds markup. Callers must escape
 * whatever is not their own text.
 */
const page = (title: string, body = '') =>
  content(
    'html',
    `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Sandbox payments</title>
<style>
  body { font: 16px/1.5 system-ui, sans-serif; color: #222; max-width: 420px; margin: 32px auto; padding: 0 20px }
  h1 { font-size: 22px }
  input, button { font: inherit; box-sizing: border-box; width: 100%; margin-top: 12px; padding: 12px; border: 1px solid #bbb; border-radius: 8px }
  button:first-of-type { background: #1d4ed8; color: #fff; border: 0 }
</style>
<body>
<h1>${title}</h1>
${body}
</body>
</html>`,
  );

const orderOf = (call: Call) =>
  found(
    orders.find(({ _id }) => _id === call.param('id')),
    'Order',
  );

/**
 * Returns markup, not plain text, so it must not be escaped again.
 */
const summary = ({ reference_code, total_paid = 0, market }: MemberOrder) =>
  `Order ${reference_code}: <b>${priceText(total_paid, market)}</b>`;

/**
 * An order stops awaiting payment when it is cancelled too, so the first test alone would show a
 * cancelled order as paid.
 */
const isPaid = (order: MemberOrder) => !awaitsPayment(order) && order.kivo_state !== 'Cancelled';

const receipt = (order: MemberOrder) =>
  page(
    isPaid(order) ? 'Payment received' : 'Payment declined',
    `<p>${summary(order)}</p><p>You can go back to the app.</p>`,
  );

// The app reads the outcome from these words, so the page that asks for the code must hold neither.
const verdict = (order: MemberOrder) =>
  page(isPaid(order) ? 'Card is authenticated' : 'Card is not authenticated');

/** Stands in for the banks, wallets and card issuers. */
export const routes: Routes = {
  'GET /pay': () => {
    const links = orders
      .where(awaitsPayment)
      .map((order) => `<li><a href="/pay/${order._id}">${summary(order)}</a></li>`);
    // Reversed, so the order stored last heads the list.
    return page('Orders waiting for payment', `<ul>${links.reverse().join('')}</ul>`);
  },

  'GET /pay/:id': (call) => {
    const order = orderOf(call);
    // Opening the page again after settling shows the receipt instead of a second form.
    if (!awaitsPayment(order)) return receipt(order);
    return page(
      escapeHtml(order.payment_method?.name ?? 'Payment'),
      `<p>${summary(order)}</p>
<form method="post"><button name="answer" value="pay">Pay</button><button name="answer" value="decline">Decline</button></form>`,
    );
  },

  'POST /pay/:id': (call) => receipt(settlePayment(orderOf(call), call.body().answer === 'pay')),

  'GET /pay/:id/3ds': (call) => {
    const order = orderOf(call);
    // The app can thus read the outcome from this address as well, not just from the answer to the
    // form.
    if (!awaitsPayment(order)) return verdict(order);
    // The form names no action, so the browser posts the code back to this same address.
    return page(
      '3-D Secure',
      `<p>${summary(order)}</p>
<form method="post">
<label>One-time code <input name="code" inputmode="numeric" placeholder="${ONE_TIME_CODE}"></label>
<button>Confirm</button>
</form>`,
    );
  },

  'POST /pay/:id/3ds': (call) => verdict(settlePayment(orderOf(call), call.body().code === ONE_TIME_CODE)),
};
