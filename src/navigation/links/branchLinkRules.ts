import type { BranchLink } from './branchLink';
import {
  checkPasswordReset,
  findBrandPage,
  openRewards,
  openTrovia,
  openUserProfile,
} from './branchLinkPages';
import { readPage } from './linkAddress';
import { type LinkRule, openInvitation, type Page, page } from './linkRule';

const categoryIs =
  (...names: string[]) =>
  (link: BranchLink) =>
    names.includes(link.category);

const screenIs = (name: string) => (link: BranchLink) => link.screen === name;

const byId = ({ productId, field }: BranchLink): Page => ({
  valueType: productId,
  headerTitle: field('product_name'),
});

const category = ({ productId, field }: BranchLink): Page => ({
  valueType: productId,
  category_type: field('category_type') || undefined,
});

const product = (link: BranchLink): Page => ({
  ...byId(link),
  valueType: readPage(link.fallbackUrl || link.desktopUrl).split('/product/')[1] ?? link.productId,
});

const campaign =
  (prefix: string) =>
  ({ desktopUrl, field }: BranchLink): Page => ({
    valueType: prefix + (readPage(desktopUrl) || field('id')),
  });

const eGiftCard = ({ fallbackUrl }: BranchLink): Page => ({
  valueType: readPage(fallbackUrl).split('/e-gift-card/')[1],
});

const voucher = ({ field }: BranchLink): Page => ({
  pageType: 'kivo_trovia',
  data: { categoryId: field('category_id') || undefined, voucherId: field('voucher_id') || undefined },
});

// First match wins: a link can carry a category, a screen, a user name and a feature at once.
export const BRANCH_LINK_RULES: LinkRule<BranchLink>[] = [
  { when: categoryIs('brand'), use: findBrandPage },
  { when: categoryIs('best_seller'), use: page('best_seller') },
  { when: screenIs('shopping-bag'), use: page('bag_screen') },
  { when: categoryIs('new_arrivals', 'new_arrival'), use: page('new_arrival') },
  { when: categoryIs('payment_promo'), use: page('promotion_landing_page') },
  { when: categoryIs('promotion', 'category'), use: page('product_by_category', category) },
  { when: categoryIs('detail_page'), use: page('show_product', product) },
  { when: categoryIs('egift'), use: page('detail_egift_page', byId) },
  { when: categoryIs('review_detail_page'), use: page('show_product_review', byId) },
  { when: categoryIs('NATIVECAMPAIGN'), use: page('landing_page', campaign('')) },
  { when: categoryIs('NATIVECAMPAIGN_V2'), use: page('landing_page', campaign('campaign/')) },
  { when: categoryIs('egift_card'), use: page('egift') },
  { when: categoryIs('OurStoreScreen'), use: page('our_store') },
  { when: ({ field }) => field('user_name') !== '', use: openUserProfile },
  { when: categoryIs('chat_with_us'), use: page('chat_with_us') },
  { when: categoryIs('e-gift-card'), use: page('detail_egift_page', eGiftCard) },
  { when: categoryIs('PromotionPage'), use: page('promotion_landing_page') },
  { when: categoryIs('allflashsale'), use: page('see_more_flash_sale_banner') },
  {
    when: (link) => link.category === 'tab' && link.screen === 'review',
    use: page('review_screen_home', ({ desktopUrl }) => ({ url: desktopUrl })),
  },
  {
    when: screenIs('kivopoint'),
    use: (_, { root, open }) =>
      open({ pageType: root.authStore.authenticated ? 'kivo_lustrel_page' : 'login' }),
  },
  { when: categoryIs('kivo_lustrel'), use: page('kivo_lustrel') },
  { when: screenIs('kivoTrovia'), use: (_, context) => openTrovia({ pageType: 'kivo_trovia' }, context) },
  { when: screenIs('kivoTroviaVoucher'), use: (link, context) => openRewards(voucher(link), link, context) },
  {
    when: screenIs('myRewards'),
    use: (link, context) => openRewards({ pageType: 'myRewards' }, link, context),
  },
  { when: ({ feature }) => feature === 'forgot password', use: checkPasswordReset },
  {
    when: screenIs('profile'),
    use: (_, { root, open }) =>
      open({ pageType: 'profile_screen', data: { isGuest: !root.authStore.authenticated } }),
  },
  {
    when: ({ feature }) => feature === 'register',
    use: ({ field }, context) => openInvitation(field('referral_code'), field('~referring_link'), context),
  },
];
