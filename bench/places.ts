import { ACCOUNTS, type Account, type Market } from '@sandbox/data/accounts';
import { categoryNamed } from '@sandbox/data/catalog/categories';
import type { Phone } from './Phone';
import type { Content } from './probes/content';

export const MEMBER = ACCOUNTS.sari;

export const TILE = '[data-testid="product-card"]';

/** The picture of the carousel's first banner. */
export const HOME: Content = { selector: '[data-testid="carousel"] img' };

export const emptyScreen = (route: string): Content => ({
  selector: '[data-testid="route-name"]',
  text: route,
});

export const serveCampaignHome = (phone: Phone) =>
  phone.backEnd.configure({ ENABLE_HOMEPAGE_REVAMP_ID: 'true' });

export async function openHome(phone: Phone, who: Account | Market = MEMBER) {
  await phone.launch(who);
  await phone.shown(HOME);
  await phone.settled();
}

export async function openCategory(phone: Phone) {
  const { _id, name } = categoryNamed('Skin Care');
  await phone.open('ShopCategoryScreen', { ID: _id, title: name, type: '' });
  await phone.shown({ selector: `[data-testid="product-grid"] ${TILE}` });
  await phone.settled();
}
