import type { ShareContent } from '@/platform/share';
import { Colors } from '@/theme';
import type { ReviewedProduct } from '@/types/review';
import type { ShareApp } from '@/utils/share';
import { generateDeeplink, generateShareUrl } from '@/utils/shareLinks';

export const SHARE_TITLE = 'Review Share';

/** A short link to the shop's page, or the review site's page for a product that the shop does not sell. */
export async function reviewShareLink(product: ReviewedProduct | undefined) {
  if (!product?.is_active_in_tavrine) return generateShareUrl(product);
  const { id, name = '' } = product;
  return generateDeeplink(
    '',
    { category_name: 'detail_page', product_id: id, product_name: name },
    `product/${id}`,
  );
}

interface Poster {
  file: string;
  link: string;
  isByExpert?: boolean;
}

export function posterContent(app: ShareApp, { file, link, isByExpert }: Poster): ShareContent {
  const content = { title: 'Share via', message: link, type: 'image/*' };
  if (app === 'email') return { ...content, url: file, subject: SHARE_TITLE };
  if (app !== 'instagram') return { ...content, url: file };
  return {
    ...content,
    stickerImage: file,
    backgroundTopColor: isByExpert ? Colors.PINK_DARK : Colors.SNOW_10,
    backgroundBottomColor: isByExpert ? Colors.PINK_DARK : Colors.SNOW_7,
  };
}
