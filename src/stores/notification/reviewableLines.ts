import type { Notification, NotifiedLine } from '@/types/notification';

const PACK = 'bundle_virtual';

const awaitsReview = ({ is_reviewed }: NotifiedLine) => is_reviewed === false;

function unpacked(line: NotifiedLine): NotifiedLine[] {
  if (line.classification !== PACK || !line.pack_detail?.length) return [line];
  return line.pack_detail
    .filter((item) => awaitsReview(item) && item.classification !== 'egift' && item.classification !== PACK)
    .map((item) => ({ ...item, combination: [item.combinations] }));
}

/** Narrows an order's lines to those still to review; with none left, all of them stay. */
export function withReviewableLines(notification: Notification): Notification {
  const products = notification.object?.products?.filter(awaitsReview).flatMap(unpacked) ?? [];
  return products.length > 0
    ? { ...notification, object: { ...notification.object, products } }
    : notification;
}
