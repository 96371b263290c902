import type { RootStore } from '@/stores/RootStore';
import { BrandPage } from '@/stores/shop/brand/BrandPage';
import type { LinkTarget } from '@/utils/getScreen';

/** The page a link leads to, in the link resolver's terms. */
export type Page = Omit<LinkTarget, 'navigation' | 'onDone'>;

export interface LinkContext {
  root: RootStore;
  navigation: LinkTarget['navigation'];
  open: (page: Page) => void;
}

type Opening<Link> = (link: Link, context: LinkContext) => unknown;

export interface LinkRule<Link> {
  when: (link: Link) => boolean;
  use: Opening<Link>;
}

export const nothing = () => undefined;

/** Opens a page type, with the values that `details` takes from the link. */
export const page =
  <Link>(pageType: string, details?: (link: Link) => Page): Opening<Link> =>
  (link, { open }) =>
    open({ pageType, ...details?.(link) });

export const applyFirstRule = <Link>(rules: LinkRule<Link>[], link: Link, context: LinkContext) =>
  rules.find(({ when }) => when(link))?.use(link, context);

/** Only a guest can take up an invitation; anyone else is told so on the shop home. */
export function openInvitation(code: string | undefined, origin: string, { root, open }: LinkContext) {
  if (root.authStore.authenticated || !code)
    return open({ pageType: 'home_page_register', istypeQr: origin.includes('by-image-invitation') });
  root.authStore.setNavigationViaDeeplink(true);
  open({ pageType: 'get_member_register', valueType: code });
}

export async function findBrand(keys: { _id: string; slug?: string }, { root }: LinkContext) {
  const outcome = await new BrandPage(root).fetchBrandDetailsData(keys._id || keys.slug || '');
  return outcome.status === 'fulfilled' ? outcome.data : undefined;
}
