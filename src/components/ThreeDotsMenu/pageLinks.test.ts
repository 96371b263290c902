import { CATEGORIES } from '@sandbox/data/catalog/categories';
import { knownProduct } from '@sandbox/data/catalog/products';
import { startApp } from '@test/sandbox';
import { sentTo } from '@test/trackers';
import { envConfig } from '@/config/envConfig';
import { convertToUrlFriendly } from '@/utils/text';
import { pageLink } from './pageLinks';

const [parent] = CATEGORIES;
const [child] = parent?.children ?? [];
const inTree = { ID: child?._id ?? '', listCat: CATEGORIES };
const serum = knownProduct('serum');

test.each([
  [
    () => pageLink('CampaignScreen', { slug: 'glow/week' }, {}),
    'campaign/glow%2Fweek',
    { category_name: 'NATIVECAMPAIGN_V2', id: 'glow/week' },
  ],
  [
    () => pageLink('ProductDetailScreen', { slug: 'a-b', product_id: 7, title: 'AB' }, { product: serum }),
    `${convertToUrlFriendly(serum.default_category?.name ?? '')}/a-b`,
    { category_name: 'detail_page', product_id: 7, product_name: 'AB' },
  ],
  [() => pageLink('ProductDetailScreen', { slug: 'a-b' }, {}), 'product/a-b', { product_id: 'a-b' }],
  [
    () => pageLink('BrandsScreen', { brand: { slug: 'ava', name: 'Ava' }, id: 3 }, {}),
    'ava',
    { category_name: 'brand', product_id: 3, name: 'Ava' },
  ],
  [
    () => pageLink('ShopCategoryScreen', { ...inTree, type: 'CAT_CHILD' }, {}),
    child?.slug,
    { product_id: child?.slug, category_type: 'CAT_CHILD' },
  ],
  [
    () => pageLink('ShopCategoryScreen', { ...inTree, type: 'CAT_PARENT' }, {}),
    parent?.slug,
    { product_id: parent?.slug },
  ],
  [
    () =>
      pageLink(
        'ShopCategoryScreen',
        { ID: 'lips', listCat: [] },
        { category: { name: 'Lips', slug: '7-lips' } },
      ),
    '7-lips',
    { product_id: '7-lips' },
  ],
  [
    () =>
      pageLink('BrandsScreen', { brand: { _id: 'b1' } }, { brand: { _id: 'b1', name: 'Ava', slug: 'ava' } }),
    'ava',
    { product_id: 'b1', name: 'Ava' },
  ],
  [() => pageLink('EGiftListScreen', undefined, {}), '2341-e-gift-card', { category_name: 'egift_card' }],
])('link %# falls back to its page on the Vietnamese shop', async (build, path, fields) => {
  await startApp('vn');
  await build();
  expect(await sentTo('branch.shortLink')).toMatchObject([
    { controlParams: { $fallback_url: `${envConfig.TAVRINE_WEB_VN_URL}/${path}`, ...fields } },
  ]);
});

test('a page whose address is not known yet has no link', async () => {
  expect(await pageLink('BrandsScreen', { brand: { _id: 'b1' } }, {})).toBeUndefined();
});
