import { envConfig } from '@/config/envConfig';
import type { SectionTitle } from '@/types/campaign';
import { DEFAULT_NAME, escapeHtml, fillFirstName } from '@/utils/html';
import { capitalizeFirstLetter } from '@/utils/text';

export const DEFAULT_NEAREST_STORE_HTML_TITLE =
  '<p><strong>From the Nearest Tavrine Stores From You</strong></p>';

const SHOP_DOMAIN = escapeHtml(envConfig.TAVRINE_WEB_URL.replace(/^\w+:\/\/(www\.)?|\/.*$/g, ''));

export const DEFAULT_FLASH_SALE_HTML_TITLE = `<p style="font-size: 16px;"><strong>Beauty Flash Sale is ON! 💥</strong><p style="font-size: 12px;">Check out sekarang di ${SHOP_DOMAIN} dan KIVO App</p></p>`;

interface Title {
  record?: SectionTitle;
  firstName?: string | null;
  defaultHTML: string;
}

export function titleContent({ record, firstName, defaultHTML }: Title): { picture?: string; html?: string } {
  const { header_type, header_text, image } = record ?? {};
  if (header_type === 'banner' && image?.mobile) return { picture: image.mobile };
  if (header_type === 'none' || !header_text) return { html: defaultHTML };
  return { html: fillFirstName(header_text, capitalizeFirstLetter(firstName) ?? DEFAULT_NAME) };
}

/** For the blocks that draw a record's text only when the record says it is one. */
export const byStatedType = (record?: SectionTitle) =>
  record?.header_type === 'text' ? record : { ...record, header_text: undefined };
