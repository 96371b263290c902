import { envConfig } from '@/config/envConfig';
import { branch } from '@/platform/branch';
import type { ShortLinkRequest } from '@/types/trackers';
import { isVietnam } from './session';

interface SharedProduct {
  id?: string | number;
  name?: string;
  default_category?: { name?: string } | null;
}

const dashed = (name: string) => name.toLowerCase().replace(/ /g, '-');

/** The product's page on the review site; empty when the record lacks what the address is made of. */
export function generateShareUrl(product: SharedProduct | null | undefined) {
  const category = product?.default_category?.name;
  if (!product?.id || !product.name || !category) return '';
  return `${envConfig.REVIEW_WEB_URL}/product/${dashed(category)}/${product.id}-${dashed(product.name)}`;
}

export const shopSite = () => (isVietnam() ? envConfig.TAVRINE_WEB_VN_URL : envConfig.TAVRINE_WEB_URL);

/** A short link that opens the app, or `path` on the market's shop site without it. Fails when Branch does. */
export function generateDeeplink(
  description = '',
  extraParams: ShortLinkRequest['controlParams'] = {},
  path = '',
) {
  const site = shopSite();
  return branch.createShortLink({
    canonicalIdentifier: site,
    content: { locallyIndex: true, contentDescription: description },
    linkProperties: { feature: 'share', channel: 'facebook' },
    controlParams: { $fallback_url: `${site}/${path}`, $deeplink_path: true, ...extraParams },
  });
}
