import type { Market } from '@sandbox/data/accounts';
import { memberOf } from '@test/routes/samples';
import { routeVisits } from '@test/routes/visits';
import { FIRST_ROUTES } from '@/navigation/stacks';
import type { Lab } from '../Lab';
import type { Phone } from '../Phone';
import { type Jump, watchJumps } from '../probes/jumps';
import { noneRow } from '../report';
import { openRoute, walkRoutes } from '../walk';

const { STILL_SEED = '1' } = process.env;

const MARKETS: Market[] = ['id', 'vn'];

/** What an answer brings may be mounted a moment later. */
const REST_MS = 400;

/** From 100 to 1300 ms: always the same for an address, until another seed shuffles them. */
function latenessOf(address: string) {
  let hash = 0;
  for (const letter of STILL_SEED + address) hash = Math.imul(hash ^ letter.charCodeAt(0), 16777619) >>> 0;
  return 100 + (hash % 1200);
}

function answerLate({ screen, backEnd }: Phone) {
  return screen.route(`${backEnd.origin}/api/**`, async (route) => {
    const { pathname, search } = new URL(route.request().url());
    await new Promise((resume) => setTimeout(resume, latenessOf(pathname + search)));
    // The page may have been closed in the meantime.
    await route.continue().catch(() => undefined);
  });
}

/** The first screens of the tabs are opened while they are new, and once more in their turn. */
function visitsAt(market: Market, origin: string) {
  const visits = routeVisits('member', market, origin);
  const firstOfTabs = visits.filter(({ name }) => Object.values(FIRST_ROUTES).includes(name));
  return [...firstOfTabs, ...visits];
}

async function jumpsIn(phone: Phone, market: Market) {
  const { screen, backEnd } = phone;
  await screen.addInitScript(watchJumps);
  await answerLate(phone);
  return walkRoutes(phone, memberOf(market), visitsAt(market, backEnd.origin), async (visits) => {
    for (const visit of visits) {
      await openRoute(phone, visit);
      await screen.waitForTimeout(REST_MS);
      await phone.closeScreens();
    }
    return screen.evaluate(() => benchJumps);
  });
}

const distance = ({ from, to }: Jump) => Math.abs(to - from);

export async function still(lab: Lab) {
  const runs = await Promise.all(
    MARKETS.map(async (market, lane) => {
      const jumps = await lab.run('app', (phone) => phone.atFullSpeed(() => jumpsIn(phone, market)), lane);
      // Of each route the last one stays, which went farthest.
      jumps.sort((one, other) => distance(one) - distance(other));
      const farthest = new Map(jumps.map((jump) => [`${market} ${jump.route}`, jump]));
      for (const [route, { control, from, to, after }] of farthest)
        console.error(`  ${route}: ${control} from ${from} to ${to} after ${after} ms`);
      return [...farthest.keys()];
    }),
  );
  const routes = new Set(MARKETS.flatMap((market) => visitsAt(market, '').map(({ name }) => name)));
  return [noneRow('Routes whose controls move by themselves', [runs.flat()], `${routes.size} routes`)];
}
