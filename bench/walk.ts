import type { Account } from '@sandbox/data/accounts';
import type { Visit } from '@test/routes/visits';
import { fillCart } from '../e2e/support/cart';
import { Buyer } from '../e2e/support/payment';
import { withoutCallbacks } from '../e2e/support/withoutCallbacks';
import type { Phone } from './Phone';
import { openHome } from './places';

export async function openRoute(phone: Phone, { name, params, tab, keyword }: Visit) {
  if (keyword) {
    await phone.open('GlobalSearchScreen');
    await phone.screen.getByRole('searchbox').filter({ visible: true }).fill(keyword);
  }
  await phone.open<typeof name>(name, withoutCallbacks(params), tab);
  await phone.settled();
}

/** Launches the app for each part of the visits: the payment pages need an order that has just been placed. */
export async function walkRoutes<Found>(
  phone: Phone,
  who: Account,
  visits: Visit[],
  walk: (part: Visit[]) => Promise<Found[]>,
) {
  await fillCart(phone.backEnd, who, { products: ['serum'] });
  await openHome(phone, who);
  const found = await walk(visits.filter(({ placed }) => !placed));

  const afterOrder = visits.filter(({ placed }) => placed);
  if (afterOrder.length > 0) {
    const method = who.market === 'vn' ? 'MoMo' : 'BCA Virtual Account';
    await new Buyer(phone, phone.screen, phone.backEnd).order(who, method);
    await phone.expectRoute('WaitingforPaymentScreen');
    found.push(...(await walk(afterOrder)));
  }
  return found;
}
