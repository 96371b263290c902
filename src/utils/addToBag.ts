import type { BagChange, CartItem, CartLineRequest, CartPackEntry, PackLine } from '@/types/cart';
import type { PackEntry, Product } from '@/types/product';
import { coverOf } from './products';

/** A product, or a pick of the variant chooser, which carries its product under `data`. */
interface Addable extends Partial<Product> {
  id: number;
  data?: Partial<Product> | null;
}

export interface AddToBagOptions {
  data: Addable;
  qty: number;
  isFromDetail?: boolean;
  /** The user has already agreed to drop the lines that conflict with this one. */
  isConfirmModal?: boolean;
  idCart?: string | null;
  cb?: () => void;
  showProductConfirmation?: () => void;
  /** The user chose the variants in `pack`. */
  isBundleCombination?: boolean;
  pack?: PackLine[];
  /** The name of the calling screen. */
  source?: string;
}

function packOf({ data, isBundleCombination, pack }: AddToBagOptions) {
  if (isBundleCombination) return { is_pack: true, pack };
  if (data.classification !== 'bundle_virtual') return undefined;
  return {
    is_pack: true,
    pack: (data.pack_detail ?? []).map(({ id, combinations }) => ({
      combination_id: combinations?.[0]?._id,
      id,
      quantity: 1,
    })),
  };
}

function shownVariant({ combination, default_combination, combinations, combination_id }: Addable) {
  const carried = combination ?? default_combination;
  if (!combination_id || carried?._id === combination_id) return carried;
  return combinations?.find(({ _id }) => _id === combination_id) ?? carried;
}

function shownMember(entry: PackEntry, pack: PackLine[] = []): CartPackEntry {
  const combination = entry.combinations?.find(({ _id }) => pack.some((line) => line.combination_id === _id));
  return { ...entry, detail: { ...entry, combination } };
}

/** A line as a guest's bag shows it. */
export function displayLine(
  data: Addable,
  { combination_id, id, quantity, pack }: CartLineRequest,
): CartItem {
  const { brand, name, slug, classification, categories, images } = data.data ?? data;
  const combination = shownVariant(data);
  return {
    detail: { brand, combination, name, slug, image: coverOf(combination?.images) ?? coverOf(images) },
    stock: combination?.stock,
    combination_id,
    id,
    is_pack: classification === 'bundle_virtual',
    pack_detail: (data.pack_detail ?? []).map((entry) => shownMember(entry, pack)),
    quantity,
    classification,
    preorder: combination?.preorder,
    is_selected: true,
    is_available: true,
    categories,
  };
}

/** Turns a screen's "add to bag" into the change that the bag's `updateCartData` takes. */
export function addToBag(options: AddToBagOptions): BagChange {
  const { data, qty, isFromDetail = false, isConfirmModal, idCart, cb, source } = options;
  const product: CartLineRequest = {
    combination_id: data.combination_id || data.default_combination?._id,
    id: data.id,
    quantity: qty,
    ...packOf(options),
  };

  return {
    data: {
      action: 'add',
      from_product_detail: isFromDetail,
      product,
      ...(idCart && { id: idCart }),
      ...(data.is_pre_order && { is_pre_order: true }),
      ...(isConfirmModal && { is_confirm: true }),
    },
    callback: cb,
    showProductConfirmation: options.showProductConfirmation,
    constructedShopData: displayLine(data, product),
    refetchCart: source === 'BagScreen',
  };
}
