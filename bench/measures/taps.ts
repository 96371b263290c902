import type { Locator } from '@playwright/test';
import { knownProduct } from '@sandbox/data/catalog/products';
import { fillCart } from '../../e2e/support/cart';
import { tiles } from '../../e2e/support/productLists';
import { shown } from '../../e2e/support/shown';
import type { Lab } from '../Lab';
import type { Phone } from '../Phone';
import { emptyScreen, MEMBER, openHome, TILE } from '../places';
import type { Content } from '../probes/content';
import { ms, percentile, ratioRow } from '../report';

interface Tap {
  name: string;
  route: string;
  /** Goes to where a shopper taps, from where the tap before has led. */
  reach(phone: Phone): Promise<Locator>;
  content: Content;
}

const TAPS: Tap[] = [
  {
    name: 'category',
    route: 'ShopCategoryScreen',
    async reach(phone) {
      await phone.button('Shop by CATEGORIES').click();
      return shown(phone.screen, 'link', 'See all skin care');
    },
    content: { selector: `[data-testid="product-grid"] ${TILE}` },
  },
  {
    name: 'product page',
    route: 'ProductDetailScreen',
    reach: async (phone) => tiles(phone.screen).first().getByRole('link'),
    content: { selector: '[data-testid="product-info"]' },
  },
  {
    name: 'bag',
    route: 'BagScreen',
    reach: async (phone) => phone.button(/^Shopping bag/),
    content: { selector: '[dir="auto"]', text: knownProduct('cleanser').name },
  },
  {
    name: 'orders',
    route: 'MyOrderScreen',
    async reach(phone) {
      await phone.closeScreens();
      await phone.open('Profile');
      return shown(phone.screen, 'link', 'Lihat semua pesanan');
    },
    content: { selector: '[data-testid^="order "]' },
  },
];

async function inApp(phone: Phone) {
  await fillCart(phone.backEnd, MEMBER, { products: ['serum', 'cleanser', 'discounted'] });
  await phone.atFullSpeed(() => openHome(phone));
  const times: number[] = [];
  for (const { reach, content } of TAPS) {
    const target = await phone.atFullSpeed(async () => {
      await phone.settled();
      return reach(phone);
    });
    times.push(await phone.timeTap(target, content));
  }
  return times;
}

async function inShell(phone: Phone) {
  await phone.atFullSpeed(async () => {
    await phone.launch(MEMBER);
    await phone.shown(emptyScreen('ShopScreen'));
  });
  // Not counted: the first screen of all warms the navigator up, as the way to the first tap does in the app.
  await phone.open('ExpByCategoriesScreen');
  await phone.closeScreens();
  const times: number[] = [];
  for (const { route } of TAPS) {
    times.push(await phone.timeTap(shown(phone.screen, 'link', route), emptyScreen(route)));
    await phone.closeScreens();
  }
  return times;
}

export async function taps(lab: Lab) {
  const runs = await lab.againstShell(inApp, inShell);
  return TAPS.map(({ name }, at) => {
    const pairs = runs.map(({ app, shell }): [number, number] => [Number(app[at]), Number(shell[at])]);
    const row = ratioRow(`Tap to content, ${name}`, 4, pairs);
    const slow = percentile(
      pairs.map(([time]) => time),
      0.75,
    );
    return { ...row, detail: `${row.detail}; 75th percentile ${ms(slow)}` };
  });
}
