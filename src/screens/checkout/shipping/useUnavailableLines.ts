import { useState } from 'react';
import { useSheet } from '@/components';
import { useUndoToast } from '@/hooks/useUndoToast';
import { useStores } from '@/stores/useStores';
import type { CartItem } from '@/types/cart';
import { hideToast } from '@/utils/toast';

export type LineFate = 'delete' | 'wishlist';

const UNDO_MS = 5000;
const TOASTS = { delete: 'Produk berhasil dihapus.', wishlist: 'Product berhasil di pindah ke wishlist.' };

/** The lines that a delivery option refuses, while their sheet is open. */
export function useUnavailableLines() {
  const { bag, delivery, wishlist } = useStores().shopStore;
  const sheet = useSheet();
  const offerUndo = useUndoToast();
  const [lines, setLines] = useState<CartItem[]>([]);
  const [hidedList, setHidedList] = useState<CartItem['combination_id'][]>([]);
  const [isBusy, setBusy] = useState(false);
  const shown = lines.filter(({ combination_id }) => !hidedList.includes(combination_id));

  function open(optionId: string) {
    setLines(delivery.mappedNonInstantList?.find(({ id }) => id === optionId)?.unavailable_products ?? []);
    setHidedList([]);
    sheet.present();
  }

  function send(fate: LineFate, chosen: CartItem[]) {
    const products = chosen.map(({ combination_id, id }) => ({ combination_id, id }));
    if (fate === 'delete')
      return bag.updateCartProductData({ data: { cart_id: bag.getCartResponse?._id, products } });
    return wishlist.deleteAndAddToWishlist({
      product: chosen.map(({ combination_id = '', id }) => ({
        product_combination_id: combination_id,
        product_id: id,
      })),
      productToDelete: products,
    });
  }

  function clear(fate: LineFate, chosen: CartItem[]) {
    // The last lines stay in sight until the sheet closes over them.
    const areLast = chosen.length >= shown.length;
    if (!areLast) setHidedList([...hidedList, ...chosen.map(({ combination_id }) => combination_id)]);
    setBusy(true);

    offerUndo({
      text1: TOASTS[fate],
      visibilityTime: UNDO_MS,
      restore() {
        setHidedList(hidedList);
        setBusy(false);
      },
      async commit() {
        const outcome = await send(fate, chosen);
        if (outcome.status !== 'fulfilled') return outcome;
        void delivery.getCartShippingData();
        setBusy(false);
        if (areLast) sheet.close();
        return outcome;
      },
    });
  }

  // Otherwise the order could be placed with a line that the user was told is gone.
  const endUndo = () => isBusy && hideToast();

  return { sheet, shown, isBusy, open, clear, endUndo };
}
