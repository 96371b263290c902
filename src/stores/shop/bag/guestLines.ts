import type { BagChange, Cart, CartItem, CartLineRequest } from '@/types/cart';
import { isRecord } from '@/utils/records';

type Line = CartLineRequest;

export const totalQuantity = (lines: Line[]) => lines.reduce((sum, line) => sum + (line.quantity || 0), 0);

/** What a change makes of a line's quantity. Only "replace" reads the quantity of the request. */
export function quantityAfter(held: number, { action, product }: BagChange['data']) {
  const quantities = {
    add: held + 1,
    plus: held + 1,
    minus: held - 1,
    replace: Number(product.quantity) || 0,
    delete: 0,
  };
  return quantities[action];
}

const membersOf = ({ pack = [] }: Line) =>
  pack
    .map((member) => member.combination_id)
    .sort()
    .join();

/** A pack has one line, so adding it with other members would only double the first choice. */
export const holdsOtherChoice = (lines: Line[], { action, product }: BagChange['data']) =>
  action === 'add' &&
  lines.some(
    (line) => line.combination_id === product.combination_id && membersOf(line) !== membersOf(product),
  );

/** The lines with this variant at `quantity`, or without it when none is left. */
export const withQuantity = <Entry extends Line>(
  lines: Entry[],
  variant: string | undefined,
  quantity: number,
) =>
  lines.flatMap((line) => {
    if (line.combination_id !== variant) return [line];
    return quantity > 0 ? [{ ...line, quantity }] : [];
  });

export const withNewLine = <Entry extends Line>(lines: Entry[], line: Entry): Entry[] =>
  [...lines, { ...line, position: lines.length + 1 }].sort((a, b) => (a.position ?? 0) - (b.position ?? 0));

/** A stored list of lines; `undefined` when there is none or it cannot be read. */
export function parseLines<Entry extends Line>(text: string | null | undefined): Entry[] | undefined {
  try {
    const lines: Entry[] = JSON.parse(text ?? '');
    return Array.isArray(lines) ? lines.filter((line) => isRecord(line)) : undefined;
  } catch {
    return undefined;
  }
}

const unitPrice = ({ detail }: CartItem) =>
  detail?.combination?.price_after_discount ?? detail?.combination?.price ?? 0;

export const guestCart = (lines: CartItem[]): Cart => ({
  products: lines,
  unselected_products: [],
  total_amount_after_discount: lines.reduce((sum, line) => sum + unitPrice(line) * line.quantity, 0),
});
