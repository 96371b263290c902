import { routeVisits, type Visit } from '@test/routes/visits';
import type { TabName } from '@/types/navigation';
import { moduleFiles } from '../builds';
import type { Lab } from '../Lab';
import type { Phone } from '../Phone';
import { MEMBER } from '../places';
import { watchLeftovers } from '../probes/leftovers';
import { noneRow } from '../report';
import { openRoute, walkRoutes } from '../walk';

/** For what ends by itself at once: a closing socket, the end of a press or of a transition. */
const GRACE_MS = 1000;

/** A home that has just been mounted has short timers of its own. */
const NEW_HOME_MS = 2500;

/** Ends on the profile, where nothing moves. A tab's first screen is never closed. */
async function rest(phone: Phone, after: TabName[]) {
  for (const tab of [...after, 'Profile'] as const) {
    await phone.open(tab);
    await phone.settled();
  }
  if (after.includes('Shop')) await phone.screen.waitForTimeout(NEW_HOME_MS);
}

/** Those of `after` that `before` does not account for. */
function added(before: string[], after: string[]) {
  const known = [...before];
  return after.filter((entry) => !known.includes(entry) || !known.splice(known.indexOf(entry), 1));
}

async function leftBy(phone: Phone, visit: Visit) {
  const alive = () => phone.screen.evaluate(() => benchLeftovers.alive());
  // No tab's first screen has a socket, so one that is open already is no excuse.
  const before = (await alive()).filter((entry) => !entry.startsWith('socket'));
  const home = await phone.screen.evaluateHandle(() => document.querySelector('[data-testid="home"]'));
  await openRoute(phone, visit);
  await phone.closeScreens();
  // Some screens reset the navigation, which mounts the home anew.
  await rest(phone, (await home.evaluate((element) => element?.isConnected)) ? [] : ['Shop']);

  const deadline = performance.now() + GRACE_MS;
  let left = added(before, await alive());
  while (left.length > 0 && performance.now() < deadline) left = added(before, await alive());
  return left.map((entry) => `${visit.name}: ${entry}`);
}

/** Takes the app as it has just been launched. */
async function leftByAll(phone: Phone, visits: Visit[]) {
  const moduleIn = (path: string) => moduleFiles().findIndex((file) => file.includes(`node_modules/${path}`));
  await phone.screen.evaluate((id) => benchLeftovers.watchReactions(id), moduleIn('mobx/dist/'));
  // Loading it adds two listeners, once, for the life of the app: they belong to no screen.
  await phone.screen.evaluate(
    (id) => void Object.values(Reflect.get(globalThis, '__r')(id)),
    moduleIn('engine.io-client/build/esm/index.js'),
  );
  await phone.closeScreens();
  await rest(phone, ['Review', 'Newsfeed', 'Shop']);

  const left: string[] = [];
  for (const visit of visits) left.push(...(await leftBy(phone, visit)));
  return left;
}

export async function leftovers(lab: Lab) {
  const visitsAt = (origin: string) => routeVisits('member', 'id', origin);
  const runs = await lab.sideBySide((phone) =>
    phone.atFullSpeed(async () => {
      await phone.screen.addInitScript(watchLeftovers);
      const visits = visitsAt(phone.backEnd.origin);
      return walkRoutes(phone, MEMBER, visits, (part) => leftByAll(phone, part));
    }),
  );
  const routes = new Set(visitsAt('').map(({ name }) => name));
  return [noneRow('Timers, listeners and sockets left by closed screens', runs, `${routes.size} routes`)];
}
