import type { SectionBanner } from '@/types/campaign';
import { withFirstName } from '@/utils/html';
import { BANNER_LINKS } from './bannerLink';
import { categoryGroupOf, nextRailSkip } from './groups';

const linkedTo = (page_type: string, value_type: string, page_tab?: string): SectionBanner => ({
  more_info: {
    url: 'https://example.com',
    page_tab,
    mobile_apps_link: { page_type, value_type, page_tab: 'inner' },
  },
});
const toCampaign = linkedTo('landing_page', 'campaign/glow');

test.each([
  ['main', linkedTo('kivo_trovia', ''), { pageType: 'kivo_trovia_navigate', fromBanner: true }],
  ['replacing', linkedTo('kivo_trovia', ''), { pageType: 'kivo_trovia', fromBanner: true }],
  ['column', toCampaign, { isCampaignToCampaign: true }],
  ['column', linkedTo('landing_page', 'payday'), { isCampaignToCampaign: false }],
] as const)('a %s banner reads its link its own way', (kind, banner, link) => {
  expect(BANNER_LINKS[kind](banner)).toMatchObject(link);
});

// Without its address a web page is not found, and without its tab a brand opens on the wrong one.
test.each([
  ['beside its link', 'outer', 'outer'],
  ['only within its link', undefined, 'inner'],
])('every banner carries its web address, and its tab that stands %s', (_, page_tab, tab) => {
  const banner = linkedTo('in_app_browser', '', page_tab);
  for (const read of Object.values(BANNER_LINKS))
    expect(read(banner)).toMatchObject({ url: 'https://example.com', tab });
});

test.each([
  [0, 12, 5],
  [5, 12, 10],
  [10, 30, undefined],
  [5, 4, undefined],
  [5, 0, 10],
])('a rail at offset %d of %d products asks for %p', (skip, listed, next) => {
  expect(nextRailSkip(skip, listed)).toBe(next);
});

test('sections that share a category title keep their own products', () => {
  const groups = ['New', 'Sale'].map((parent_title) => ({
    parent_title,
    title: 'Serum',
    skip: 0,
    product: [],
  }));
  expect(categoryGroupOf(groups, 'Sale', 'Serum')).toBe(groups[1]);
  expect(categoryGroupOf(groups, 'Gifts', 'Serum')).toBeUndefined();
});

test.each([
  ['sari', 'Hi SARI {{firstname}}'],
  [undefined, 'Hi  {{firstname}}'],
  ['<b>$&', 'Hi &#60;B&#62;$&#38; {{firstname}}'],
])('the name %p enters a title once, as text', (name, title) => {
  expect(withFirstName('Hi {{firstname}} {{firstname}}', name)).toBe(title);
});
