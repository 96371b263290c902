/*
 * Counts redraws that a small change should not cause: of product tiles when the bag count
 * changes, and of components outside a countdown when it ticks. Both measures add the watchRedraws
 * probe before the home is opened, bring the page to rest, and only then set benchOnRender, which
 * gets the element of what was drawn.
 */
import { flashSaleOffers } from '@sandbox/data/shopfront/flashSales';
import { PROMOTION_SLUG } from '@sandbox/data/shopfront/links';
import { Buyer } from '../../e2e/support/payment';
import { tiles } from '../../e2e/support/productLists';
import { shown } from '../../e2e/support/shown';
import type { Lab } from '../Lab';
import type { Phone } from '../Phone';
import { MEMBER, openCategory, openHome, TILE } from '../places';
import { watchRedraws } from '../probes/redraws';
import { median, noneRow, type Row } from '../report';

const TICKS = 3;
const PRESS_FADE_MS = 1000;

/** The add is held back until the press has faded, so all that follows comes from the bag's change. */
async function tilesRedrawnByAdd(phone: Phone) {
  const { screen, backEnd } = phone;
  await screen.addInitScript(watchRedraws);
  await phone.atFullSpeed(async () => {
    await openHome(phone);
    await openCategory(phone);
  });

  await backEnd.hold('POST /api/cart');
  const button = tiles(screen).getByRole('button').first();
  await button.click();
  // Once the request has arrived it stays held until release, so the press can fade and the
  // callback be set before the bag changes.
  await backEnd.received('POST /api/cart');
  // A finger leaves no hover and no focus on a button, for the receipt to take away.
  await screen.mouse.move(0, 0);
  await screen.locator(':focus').blur();
  await screen.waitForTimeout(PRESS_FADE_MS);
  // The handle keeps this object in the page, where the callback goes on filling it until the
  // counts are read at the end.
  const watch = await button.evaluateHandle((pressed, selector) => {
    const seen = { mounted: [...document.querySelectorAll(selector)], redrawn: new Set<Element>() };
    benchOnRender = (element) => {
      // The pressed button's row shows that the add has ended.
      if (pressed.parentElement?.contains(element)) return;
      // An element contains itself, so a redraw of the tile's root counts too. The set counts a
      // tile once, however many of its parts are redrawn.
      for (const tile of seen.mounted) if (tile.contains(element)) seen.redrawn.add(tile);
    };
    return seen;
  }, TILE);

  await backEnd.release();
  await screen.getByLabel('Shopping bag, 1').first().waitFor({ state: 'attached' });
  await phone.settled();
  return watch.evaluate(({ mounted, redrawn }) => ({ mounted: mounted.length, redrawn: redrawn.size }));
}

export async function bagCount(lab: Lab): Promise<Row[]> {
  const runs = await lab.sideBySide(tilesRedrawnByAdd);
  const value = median(runs.map(({ redrawn }) => redrawn));
  const detail = `of ${median(runs.map(({ mounted }) => mounted))} mounted`;
  return [{ measure: 'Tiles redrawn by a change of the bag count', value, budget: 0, detail }];
}

const COUNTDOWNS: Record<string, (phone: Phone) => Promise<unknown>> = {
  home: async () => {},
  'flash sale': (phone) => phone.open('FlashSaleDetailScreen'),
  product: (phone) =>
    phone.open('ProductDetailScreen', { slug: String(flashSaleOffers('live', 'id')[0]?.product.slug) }),
  promotion: (phone) => phone.open('CampaignPromotionScreen', { slug: PROMOTION_SLUG }),
  'one-time code': (phone) =>
    phone.open('OTPScreen', { method: 'email', email: MEMBER.email, source: 'ProfileEditScreen' }),
  wallet: (phone) => new Buyer(phone, phone.screen, phone.backEnd).order(MEMBER, 'GoPay'),
};

/** The fewest from one tick to the next: a carousel turns now and then, but what a tick redraws, each one does. */
function redrawnOutsideCountdown(phone: Phone) {
  // A tick is noticed at the first draw after the timer's text has changed, and that draw already
  // belongs to the new stretch. The first stretch began partway between ticks and is dropped, so
  // it takes four counts to keep three: 2, 0, 5, 0 leaves 0, 5, 0, and the result is 0.
  return phone.screen.evaluate(async (ticks) => {
    const read = () => document.querySelector('[role="timer"]:not([aria-hidden="true"] *)')?.textContent;
    const counts: number[] = [];
    let text = read();
    let outside = 0;
    await new Promise<void>((end) => {
      benchOnRender = (element) => {
        if (read() !== text) {
          text = read();
          if (counts.push(outside) > ticks) end();
          outside = 0;
        }
        if (!element.closest('[role="timer"]')) outside += 1;
      };
    });
    benchOnRender = undefined;
    return Math.min(...counts.slice(1));
  }, TICKS);
}

export async function countdowns(lab: Lab) {
  const runs = await lab.sideBySide(async (phone) => {
    await phone.screen.addInitScript(watchRedraws);
    await phone.atFullSpeed(() => openHome(phone));
    const redrawn: string[] = [];
    for (const [place, reach] of Object.entries(COUNTDOWNS)) {
      await phone.atFullSpeed(async () => {
        await reach(phone);
        // Without a timer on show the text would not change, and the count would wait for a tick
        // that cannot come.
        await shown(phone.screen, 'timer').first().waitFor();
        await phone.settled();
      });
      const count = await redrawnOutsideCountdown(phone);
      // One entry for each redrawn component, so the list's length is the total: a count of 2 on
      // the wallet adds "wallet: 2" twice, and 0 adds nothing.
      redrawn.push(...Array<string>(count).fill(`${place}: ${count}`));
      await phone.closeScreens();
    }
    return redrawn;
  });
  return [
    noneRow('Components outside a countdown redrawn by its tick', runs, Object.keys(COUNTDOWNS).join(', ')),
  ];
}
