import { useState } from 'react';
import { ADD_TO_WISHLIST } from '@/analytics/analyticsHelpers/constants';
import { analyticsLogger } from '@/analytics/analyticsLogger';
import { insiderCartCleared, insiderItemRemovedFromCart } from '@/analytics/insiderTracking/buying';
import { useStableCallback } from '@/hooks/useStableCallback';
import { useUndoToast } from '@/hooks/useUndoToast';
import type { Outcome } from '@/stores/core/request';
import { useStores } from '@/stores/useStores';
import { CustomSpacing } from '@/theme';
import type { CartItem } from '@/types/cart';
import { lineKey } from './lines/lineRules';

interface Removal {
  lines: CartItem[];
  text1: string;
  visibilityTime: number;
  /** The select-all row goes with the lines, so the toast can take its place. */
  emptiesBag?: boolean;
  send: () => Promise<Outcome<unknown>>;
}

const DELETED = 'Produk berhasil dihapus.';
const LINE_UNDO_MS = 5000;
const BULK_UNDO_MS = 3000;
const BELOW_SELECT_ALL = CustomSpacing(115);
const BELOW_HEADER = CustomSpacing(50);

/** Takes lines off the screen at once, and out of the cart once their undo toast has ended. */
export function useBagRemovals({ onLineRemoved }: { onLineRemoved: () => void }) {
  const { bag, bagSelection, wishlist } = useStores().shopStore;
  const offerUndo = useUndoToast();
  const [waiting, setWaiting] = useState<CartItem[][]>([]);
  const hiddenKeys = new Set(waiting.flat().map(lineKey));
  const isHidden = (line: CartItem) => hiddenKeys.has(lineKey(line));
  // Taken at the press: a line that is ticked while the toast shows was not meant.
  const selectedLines = () => bag.getCartResponse?.products?.filter((line) => !isHidden(line)) ?? [];

  function start({ lines, send, emptiesBag, ...toast }: Removal) {
    if (lines.every(isHidden)) return;
    const end = () => setWaiting((all) => all.filter((entry) => entry !== lines));
    setWaiting((all) => [...all, lines]);
    offerUndo({
      ...toast,
      topOffset: emptiesBag ? BELOW_HEADER : BELOW_SELECT_ALL,
      commit: () => send().finally(end),
      restore: end,
    });
  }

  function remove(lines: CartItem[], callback: () => void) {
    const products = lines.map(({ combination_id, id, is_special_price, special_price_voucher_id }) => ({
      combination_id,
      id,
      is_special_price,
      special_price_voucher_id,
    }));
    return bag.updateCartProductData({ data: { cart_id: bag.getCartResponse?._id, products }, callback });
  }

  const onDeleteItem = useStableCallback((line: CartItem) => {
    function send() {
      onLineRemoved();
      return remove([line], () => insiderItemRemovedFromCart(line.id));
    }
    start({ lines: [line], text1: DELETED, visibilityTime: LINE_UNDO_MS, send });
  });

  function deleteSelected() {
    const lines = selectedLines();
    const emptiesBag = bagSelection.selectAllCartItem;
    function report() {
      if (emptiesBag) insiderCartCleared();
      else for (const { id } of lines) insiderItemRemovedFromCart(id);
    }
    start({
      lines,
      text1: DELETED,
      visibilityTime: BULK_UNDO_MS,
      emptiesBag,
      send: () => remove(lines, report),
    });
  }

  function handleMoveToWishlist() {
    const lines = selectedLines();
    function send() {
      analyticsLogger.logEvent(ADD_TO_WISHLIST);
      return wishlist.bulkAddWishlistData({ lines, callback: () => void wishlist.bagPager.refresh() });
    }
    start({ lines, text1: 'ADDED_TO_WISHLIST', visibilityTime: BULK_UNDO_MS, send });
  }

  return { isHidden, isPending: waiting.length > 0, onDeleteItem, deleteSelected, handleMoveToWishlist };
}
