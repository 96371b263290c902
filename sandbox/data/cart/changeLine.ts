import type { CartLineRequest, CartUpdateRequest } from '@/types/cart';
import { found, refuse } from '../../kit/answers';
import type { Market } from '../accounts';
import { variantOf } from './cartItem';
import { isPerk, type StoredCart, type StoredLine, wording } from './carts';
import { hasEarned } from './perks';
import { flashSaleRuleOf } from './priceRules';

/** Lines of different kinds never share a cart. The first kind that either line is of names the conflict. */
const CONFLICTS = [
  {
    kind: 'trovia',
    code: 'CONFLICT_CART_TYPE',
    message: 'Beauty Trovia products cannot be purchased with other products',
  },
  {
    kind: 'egift',
    code: 'INVALID_PRODUCT',
    message: 'Egift products cannot be purchased with normal products',
  },
  {
    kind: 'preOrder',
    code: 'CONFLICT_PRODUCT_TYPE',
    message: 'Pre-order products cannot be purchased with other products',
  },
];

function kindOf(market: Market, line: CartLineRequest) {
  const { product } = variantOf(market, line);
  if (line.aurelot_id) return 'trovia';
  if (product.classification === 'egift') return 'egift';
  return product.is_pre_order ? 'preOrder' : 'ordinary';
}

export function checkQuantity(market: Market, line: StoredLine) {
  const { product, combination } = variantOf(market, line);
  const { quantity } = line;
  if (!Number.isInteger(quantity) || quantity < 1)
    refuse(422, 'INVALID_QUANTITY', 'The quantity is not valid');
  if (quantity > combination.stock)
    refuse(422, 'OUT_OF_STOCK', wording(market, 'Stok tidak mencukupi', 'Không đủ hàng trong kho'));

  const sale = line.aurelot_id ? undefined : flashSaleRuleOf(market, line.combination_id);
  const limit = Math.min(
    isPerk(line) ? 1 : Infinity,
    product.max_limit_per_order || Infinity,
    sale?.max_item || Infinity,
    sale ? sale.total_quota - sale.sold_quota : Infinity,
  );
  if (quantity > limit)
    refuse(422, 'MAX_QUANTITY', `Sorry, you can only buy ${limit} item for this product at this price`);
}

function newLine(market: Market, { product: asked, egift_info }: CartUpdateRequest): StoredLine {
  const { product, combination } = variantOf(market, asked);
  if (product.classification === 'gwp_non_sellable' && !asked.is_applied_free_product) {
    refuse(422, 'NOT_FOR_SALE', 'This product is not for sale');
  }
  const usualPack = product.pack_detail.map(({ id, default_combination }) => ({
    id,
    combination_id: default_combination._id,
    quantity: 1,
  }));
  const is_pack = usualPack.length > 0;
  const members = asked.pack?.length ? asked.pack : usualPack;
  const pack = is_pack ? members : undefined;
  if (pack?.some((member) => variantOf(market, member).combination.stock === 0)) {
    refuse(422, 'OUT_OF_STOCK', wording(market, 'Stok tidak mencukupi', 'Không đủ hàng trong kho'));
  }
  return {
    ...asked,
    combination_id: combination._id,
    position: undefined,
    is_selected: true,
    is_pack,
    pack,
    egift_info,
  };
}

/** The lines that stay when `line` joins the cart. */
function makeRoom({ market, lines }: StoredCart, line: StoredLine, isConfirmed?: boolean) {
  if (line.is_applied_free_product) {
    return lines.filter(
      (other) => other.applied_free_products_voucher_id !== line.applied_free_products_voucher_id,
    );
  }
  if (line.is_special_price) return lines;

  const kind = kindOf(market, line);
  const otherKind = lines
    .filter((other) => !isPerk(other))
    .map((other) => kindOf(market, other))
    .find((other) => other !== kind);
  const conflict = otherKind && CONFLICTS.find((entry) => entry.kind === kind || entry.kind === otherKind);
  if (!conflict) return lines;
  return isConfirmed ? [] : refuse(422, conflict.code, conflict.message);
}

function add(cart: StoredCart, change: CartUpdateRequest) {
  const line = newLine(cart.market, change);
  if (isPerk(line) && !hasEarned(cart, line))
    refuse(422, 'OFFER_NOT_APPLICABLE', 'Your bag does not qualify for this offer');

  const lines = makeRoom(cart, line, change.is_confirm || change.egift_info?.is_confirm);
  const held = lines.find(({ combination_id }) => combination_id === line.combination_id);
  if (held && (isPerk(held) !== isPerk(line) || held.buy_option !== line.buy_option)) {
    refuse(422, 'ALREADY_IN_CART', 'This product is already in your bag at another price');
  }
  // A second e-gift card of one value replaces the first: a line has only one recipient.
  if (held && !line.egift_info) line.quantity += held.quantity;
  checkQuantity(cart.market, line);
  cart.lines = held ? lines.map((other) => (other === held ? line : other)) : [...lines, line];
}

/** Applies one change, or refuses it and leaves the cart as it was. */
export function changeLine(cart: StoredCart, change: CartUpdateRequest) {
  const { action, product } = change;
  if (action === 'add') return add(cart, change);

  const held = found(
    cart.lines.find(({ combination_id }) => combination_id === product.combination_id),
    'Product',
  );
  const quantity = {
    plus: held.quantity + 1,
    minus: held.quantity - 1,
    replace: Number(product.quantity),
    delete: 0,
  }[action];
  if (quantity === 0) cart.lines = cart.lines.filter((line) => line !== held);
  else if (action !== 'minus') checkQuantity(cart.market, { ...held, quantity });
  held.quantity = quantity;
}
