import type { FlashSale } from '@/types/flashSale';

export const SESSION_FILTER = { is_flashsale: true, get_product_detail: true };

/** Throws when the answer lacks the session, which fails the page that asked for it. */
export function productsOfSession(sessions: FlashSale[] | null, id: string | null | undefined) {
  const session = sessions?.find(({ _id }) => _id === id);
  if (!session) throw new Error('The answer lacks the flash-sale session');
  return session.products ?? [];
}
