import { envConfig } from '@/config/envConfig';
import { branch } from '@/platform/branch';
import { bindSession } from './session';
import { generateDeeplink, generateShareUrl } from './shareLinks';

test('the review site address needs the id, the name and the category', () => {
  const product = { id: 7, name: 'Soft Tint', default_category: { name: 'Lip Color' } };
  expect(generateShareUrl(product)).toBe(`${envConfig.REVIEW_WEB_URL}/product/lip-color/7-soft-tint`);
  expect(generateShareUrl({ ...product, default_category: null })).toBe('');
});

test("a share link falls back to the market's own shop site", async () => {
  bindSession({ user: null, authenticated: false, language: 'vn', country: 'Vietnam' });
  const createShortLink = jest.spyOn(branch, 'createShortLink');
  await generateDeeplink('', { product_id: 7, $deeplink_path: 'own' }, 'product/7');

  expect(createShortLink.mock.lastCall?.[0].controlParams).toEqual({
    $fallback_url: `${envConfig.TAVRINE_WEB_VN_URL}/product/7`,
    $deeplink_path: 'own',
    product_id: 7,
  });
});
