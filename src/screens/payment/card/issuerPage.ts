import { isPaid } from '@/components/payment/orderState';
import type { Order } from '@/types/order';

/** Reports the visible text of each page, and keeps the page from being zoomed. */
export const PAGE_SCRIPT = `(function () {
  window.ReactNativeWebView.postMessage(document.body.innerText);
  var viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = 'initial-scale=1, maximum-scale=1, user-scalable=0';
  document.head.appendChild(viewport);
})();
true;`;

export type Claim = 'failed' | 'authenticated';

// "could not be authenticated", "cannot be authenticated", "hasn't been authenticated"
const NEGATED = /\bcard\b.*(?:\b(?:can)?not|n[’']t)(?:[^\S\n]+\w+){0,2}[^\S\n]+authenticated\b/i;

/** What a page says about the card, if anything. */
export function claimOf(text: string): Claim | undefined {
  if (/\bcard[^\S\n]+(?:(?:is|was)[^\S\n]+)?not\b/i.test(text) || NEGATED.test(text)) return 'failed';
  return /\bcard\b.*\bauthenticated\b/i.test(text) ? 'authenticated' : undefined;
}

/** Any page can claim anything, so the payment service's answer comes first, and it alone means success. */
export function pageAfterIssuer(answer: Order | null, claim?: Claim) {
  if (isPaid(answer)) return 'PaymentSuccessScreen';
  // It may have been paid at the last moment, and takes no other card.
  if (answer?.kivo_state === 'Expired') return 'WaitingforPaymentScreen';
  if (answer?.kivo_state === 'Cancelled' || claim === 'failed') return 'CreditCardFailedFormScreen';
  return claim && 'WaitingforPaymentScreen';
}
