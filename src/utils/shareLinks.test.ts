import { sentTo } from '@test/trackers';
import { envConfig } from '@/config/envConfig';
import { bindSession } from './session';
import { generateDeeplink, generateShareUrl } from './shareLinks';

test('the review site address needs the id, the name and the category', () => {
  const product = { id: 7, name: 'Soft Tint', default_category: { name: 'Lip Color' } };
  expect(generateShareUrl(product)).toBe(`${envConfig.REVIEW_WEB_URL}/product/lip-color/7-soft-tint`);
  expect(generateShareUrl({ ...product, default_category: null })).toBe('');
});

test("a share link falls back to the market's own shop site", async () => {
  bindSession({ user: null, authenticated: false, language: 'vn', country: 'Vietnam' });
  const site = envConfig.TAVRINE_WEB_VN_URL;
  await generateDeeplink('', { product_id: 7 }, 'product/7');

  expect(await sentTo('branch.shortLink')).toEqual([
    {
      canonicalIdentifier: site,
      content: { locallyIndex: true, contentDescription: '' },
      linkProperties: { feature: 'share', channel: 'facebook' },
      controlParams: { $fallback_url: `${site}/product/7`, $deeplink_path: true, product_id: 7 },
    },
  ]);
});
