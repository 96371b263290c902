import type { Locator } from '@playwright/test';
import { knownProduct } from '@sandbox/data/catalog/products';
import { fillCart } from '../../e2e/support/cart';
import { tiles } from '../../e2e/support/productLists';
import { shown } from '../../e2e/support/shown';
import type { Lab } from '../Lab';
import type { Phone } from '../Phone';
import { emptyScreen, MEMBER, openHome, TILE } from '../places';
import type { Content } from '../probes/content';
import { watchRedraws } from '../probes/redraws';
import { median, ms, percentile, type Row, ratioRow } from '../report';

interface Tap {
  name: string;
  /** Goes to where a shopper taps, from where the tap before has led. */
  reach(phone: Phone): Promise<Locator>;
  content: Content;
}

const TAPS: Tap[] = [
  {
    name: 'category',
    async reach(phone) {
      await phone.button('Shop by CATEGORIES').click();
      return shown(phone.screen, 'link', 'See all skin care');
    },
    content: { selector: `[data-testid="product-grid"] ${TILE}` },
  },
  {
    name: 'product page',
    reach: async (phone) => tiles(phone.screen).first().getByRole('link'),
    content: { selector: '[data-testid="product-info"]' },
  },
  {
    name: 'bag',
    reach: async (phone) => phone.button(/^Shopping bag/),
    content: { selector: '[dir="auto"]', text: knownProduct('cleanser').name },
  },
  {
    name: 'orders',
    async reach(phone) {
      await phone.closeScreens();
      await phone.open('Profile');
      return shown(phone.screen, 'link', 'Lihat semua pesanan');
    },
    content: { selector: '[data-testid^="order "]' },
  },
];

/** A shopper looks at the home before her first tap, and meanwhile the app makes ready. */
const LOOK_MS = 3000;

/** Taps each target in turn, once everything before it has come to rest. */
async function eachTap<Result>(phone: Phone, take: (target: Locator, content: Content) => Promise<Result>) {
  await fillCart(phone.backEnd, MEMBER, { products: ['serum', 'cleanser', 'discounted'] });
  await phone.atFullSpeed(() => openHome(phone));
  await phone.screen.waitForTimeout(LOOK_MS);
  const results: Result[] = [];
  for (const { reach, content } of TAPS) {
    const target = await phone.atFullSpeed(async () => {
      await phone.settled();
      return reach(phone);
    });
    results.push(await take(target, content));
  }
  return results;
}

async function launchShell(phone: Phone) {
  await phone.launch(MEMBER);
  return [await phone.shown(emptyScreen('ShopScreen'))];
}

/** Measured against a launch, the same relation holds on a faster phone. */
export async function taps(lab: Lab) {
  const runs = await lab.againstShell<number[]>(
    (phone) => eachTap(phone, (target, content) => phone.timeTap(target, content)),
    launchShell,
  );
  return TAPS.map(({ name }, at) => {
    const pairs = runs.map(({ app, shell }): [number, number] => [Number(app[at]), Number(shell[0])]);
    const row = ratioRow(`Tap to content, ${name}, against a launch`, 0.25, pairs);
    const slow = percentile(
      pairs.map(([time]) => time),
      0.75,
    );
    return { ...row, detail: `${row.detail}; 75th percentile ${ms(slow)}` };
  });
}

async function workOfTap(phone: Phone, target: Locator, content: Content) {
  const counted = phone.screen.evaluate(async (wanted) => {
    const counts = { commits: 0, renders: 0, repeated: 0 };
    const start = ({ target }: Event) => {
      const pressed = (target as Element).closest('a, button, [tabindex]');
      globalThis.benchWork = Object.assign(counts, { pressed, rendered: new WeakSet() });
    };
    addEventListener('pointerdown', start, { capture: true, once: true });
    await benchContent.shown(wanted);
    globalThis.benchWork = undefined;
    const { commits, renders, repeated } = counts;
    return { commits, renders, repeated };
  }, content);
  await phone.timeTap(target, content);
  return counted;
}

/** What React does from the tap to the first content. */
export async function work(lab: Lab): Promise<Row[]> {
  const runs = await lab.sideBySide(async (phone) => {
    await phone.screen.addInitScript(watchRedraws);
    return eachTap(phone, (target, content) => workOfTap(phone, target, content));
  });
  return TAPS.flatMap(({ name }, at) => {
    const counts = runs.flatMap((run) => run[at] ?? []);
    const [commits, renders, repeated] = (['commits', 'renders', 'repeated'] as const).map((key) =>
      median(counts.map((count) => count[key])),
    );
    return [
      { measure: `Commits before the content, ${name}`, value: Number(commits), budget: 8 },
      {
        measure: `Renders repeated before it, ${name}`,
        value: Number(repeated) / Number(renders),
        budget: 0.1,
        unit: '×' as const,
        detail: `${repeated} of ${renders}`,
      },
    ];
  });
}
