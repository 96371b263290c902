import type { CartAction, CartItem, CartLineRequest } from '@/types/cart';

export type ChangeBag = (action: CartAction, product: CartLineRequest) => void;

/** What the screen does for its lines. */
export interface LineActions {
  onUpdate: ChangeBag;
  /** A stepper press has yet to be sent, or no longer. */
  onStepWaiting: (key: string, isWaiting: boolean) => void;
  /** Deletes with an undo. */
  onDelete: (line: CartItem) => void;
  /** Opens the quick view of a line of a Trovia cart. */
  onQuickView: (line: CartItem) => void;
  /** Checkout is refused while any line blocks it. */
  disableCheckout: (key: string, blocks: boolean) => void;
}
