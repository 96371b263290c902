/*
 * Walks the same routes twice, first with quick answers and then with delayed ones, and names the
 * routes whose slow page lacks text that the quick page had. Each market's routes are split over
 * lanes that run at once, while the two walks of a lane follow each other. A few missing lines are
 * tolerated.
 */
import type { Market } from '@sandbox/data/accounts';
import { memberOf } from '@test/routes/samples';
import { routeVisits } from '@test/routes/visits';
import type { Lab } from '../Lab';
import type { Phone } from '../Phone';
import { noneRow } from '../report';
import { openRoute, walkRoutes } from '../walk';

// Those with parts that wait for one another.
const PAGES =
  'Bag|BestSeller|BrandOrigin|Brands|Campaign|CampaignPromotion|Categories|CheckoutStepOne|DetailProductReview|Expert|' +
  'Filter|KivoLustrel|KivoTrovia|MyOrder|NewArrival|NotificationCenter|OrderDetail|ProductDetail|Profile|RedeemVoucher|' +
  'Review|ShopCategory|ShopCategoryFilter|TavrineStore|UserProfile';
/**
 * Both can be set from the environment: ROUTES is a pattern tested against route names, and
 * SLOW_MS is the delay of the second walk in milliseconds.
 */
const { ROUTES = `^(${PAGES})Screen$`, SLOW_MS = '6500' } = process.env;

const MARKETS: Market[] = ['id', 'vn'];
const LANES = 3;

/** What an answer brings may be mounted a moment later. */
const REST_MS = 700;

/** What counts, ticks or is drawn by lot differs from one visit to the next. */
const FEW_LINES = 3;
/**
 * Each run of digits becomes one 0, so "04:59 left" and "12:03 left" both read "0:0 left".
 */
const alike = (line: string) => line.replace(/\d+/g, '0').trim();

const visitsAt = (market: Market, origin: string) =>
  routeVisits('member', market, origin).filter(
    ({ name, placed, keyword }) => new RegExp(ROUTES).test(name) && !placed && !keyword,
  );

async function drag({ mouse }: Phone['screen']) {
  await mouse.move(4, 600);
  await mouse.down();
  await mouse.move(4, 560, { steps: 4 });
  await mouse.up();
}

/** The lines of text of each page, once all has come and the user has dragged it. */
const linesOf = (phone: Phone, market: Market, lane: number, delayMs: number) =>
  walkRoutes(
    phone,
    memberOf(market),
    visitsAt(market, phone.backEnd.origin).filter((_, at) => at % LANES === lane),
    async (visits) => {
      const pages: { name: string; lines: string[] }[] = [];
      const rest = async () => {
        await phone.settled();
        await phone.screen.waitForTimeout(REST_MS);
      };
      // Without a delay no fault is set, so the quick walk meets the sandbox as Lab.run has reset
      // it.
      if (delayMs > 0) await phone.backEnd.fault({ match: '/api/', delayMs });
      for (const visit of visits) {
        await openRoute(phone, visit);
        // Parts mounted during the first rest may ask for more, which the second one waits for.
        await rest();
        await rest();
        await drag(phone.screen);
        await rest();
        const text = await phone.screen.locator('body').innerText();
        pages.push({ name: visit.name, lines: text.split('\n').map(alike).filter(Boolean) });
        await phone.closeScreens();
        await phone.settled();
      }
      return pages;
    },
  );

/**
 * The lane given to Lab.run picks the sandbox: 0 to 2 for id and 3 to 5 for vn. A shared number
 * would let one run's reset or delay disturb another.
 */
async function poorerPages(lab: Lab, market: Market, lane: number) {
  const walk = (delayMs: number) =>
    lab.run(
      'app',
      (phone) => phone.atFullSpeed(() => linesOf(phone, market, lane, delayMs)),
      MARKETS.indexOf(market) * LANES + lane,
    );
  const quick = await walk(0);
  const slow = await walk(Number(SLOW_MS));
  return quick.flatMap(({ name, lines }, at) => {
    // Both walks take the same visits in the same order, so pages pair up by index. A page absent
    // from the slow walk counts with all its lines missing.
    const missing = [...new Set(lines)].filter((line) => !slow[at]?.lines.includes(line));
    if (missing.length <= FEW_LINES) return [];
    console.error(`  ${market} ${name}: ${missing.length} lines, such as ${missing.slice(0, 5).join(' | ')}`);
    return [`${market} ${name}`];
  });
}

export async function slow(lab: Lab) {
  const lanes = MARKETS.flatMap((market) =>
    [...Array(LANES).keys()].map((lane) => poorerPages(lab, market, lane)),
  );
  const poorer = (await Promise.all(lanes)).flat();
  // Only the names are read here, so no origin is needed, and the set merges routes that both
  // markets have.
  const routes = new Set(MARKETS.flatMap((market) => visitsAt(market, '').map(({ name }) => name)));
  return [noneRow('Routes that a slow line leaves poorer', [poorer], `${routes.size} routes`)];
}
