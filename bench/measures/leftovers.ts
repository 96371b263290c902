import { routeVisits, type Visit } from '@test/routes/visits';
import { fillCart } from '../../e2e/support/cart';
import { withoutCallbacks } from '../../e2e/support/withoutCallbacks';
import { moduleFiles } from '../builds';
import type { Lab } from '../Lab';
import type { Phone } from '../Phone';
import { MEMBER, openHome } from '../places';
import { watchLeftovers } from '../probes/leftovers';
import { noneRow } from '../report';

/** For what ends by itself at once: a closing socket, the end of a press or of a transition. */
const GRACE_MS = 1000;

// A tab's first screen is never closed.
const TABS = ['Review', 'Newsfeed', 'Profile', 'Shop'] as const;

/** Those of `after` that `before` does not account for. */
function added(before: string[], after: string[]) {
  const known = [...before];
  return after.filter((entry) => !known.includes(entry) || !known.splice(known.indexOf(entry), 1));
}

async function leftBy(phone: Phone, { name, params, tab, keyword }: Visit) {
  const alive = () => phone.screen.evaluate(() => benchLeftovers.alive());
  const before = await alive();
  if (keyword) {
    await phone.open('GlobalSearchScreen');
    await phone.screen.getByRole('searchbox').filter({ visible: true }).fill(keyword);
  }
  await phone.open<typeof name>(name, withoutCallbacks(params), tab);
  await phone.settled();
  await phone.closeScreens();
  await phone.open('Profile');
  await phone.settled();

  const deadline = performance.now() + GRACE_MS;
  let left = added(before, await alive());
  while (left.length > 0 && performance.now() < deadline) left = added(before, await alive());
  return left.map((entry) => `${name}: ${entry}`);
}

export async function leftovers(lab: Lab) {
  const visitsAt = (origin: string) => routeVisits('member', 'id', origin);
  const runs = await lab.sideBySide((phone) =>
    phone.atFullSpeed(async () => {
      await phone.screen.addInitScript(watchLeftovers);
      await fillCart(phone.backEnd, MEMBER, { products: ['serum'] });
      await openHome(phone);
      const mobx = moduleFiles().findIndex((file) => file.includes('node_modules/mobx/dist/'));
      await phone.screen.evaluate((id) => benchLeftovers.watchReactions(id), mobx);
      for (const tab of TABS) {
        await phone.open(tab);
        await phone.settled();
      }

      const left: string[] = [];
      for (const visit of visitsAt(phone.backEnd.origin)) left.push(...(await leftBy(phone, visit)));
      return left;
    }),
  );
  const routes = new Set(visitsAt('').map(({ name }) => name));
  return [noneRow('Timers, listeners and sockets left by closed screens', runs, `${routes.size} routes`)];
}
