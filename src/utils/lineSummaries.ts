import { isEmpty } from './lists';
import { extractCombination, getCombinationAttributeValue } from './variantTexts';

interface LineProduct {
  id?: string | number;
  name?: string;
  brand?: { name?: string } | null;
  /** The top category first. */
  categories?: readonly { name?: string }[] | null;
}

/** A bag line, which describes its product under `detail`, or an order line, which does so itself. */
interface Line extends LineProduct {
  detail?: (LineProduct & { combination?: { attributes?: object } | null }) | null;
  combination?: object | null;
  quantity?: number;
  tracker_combination_name?: string;
  unit_price?: number;
  unit_price_after_discount?: number;
  product_price_rule_id?: string;
  product_price_rule_name?: string;
  discount_from_voucher?: number | string;
  classification?: string;
  ean_no?: string;
  reference_code?: string;
  category_parent?: string;
  category_child?: string;
}

type Lines = readonly Line[] | null | undefined;

const listOf = (lines: Lines): readonly Line[] => (Array.isArray(lines) ? lines : []);

function read(line: Line) {
  const { detail, combination } = line;
  const inBag = detail?.combination?.attributes;
  if (!inBag && isEmpty(combination)) return [];

  const product: LineProduct = inBag ? detail : line;
  return {
    line,
    product,
    variant: extractCombination(inBag ?? combination).combinationName,
    contentId: line.tracker_combination_name?.toLowerCase() ?? '',
    quantity: line.quantity ?? 1,
  };
}

/** One list per property, for purchase events. The trackers' dashboards rely on these spellings. */
export function getListProductsInfo(lines: Lines) {
  const rows = listOf(lines).flatMap(read);
  const categoriesAt = (depth: number) => rows.map(({ product }) => product.categories?.[depth]?.name ?? '');

  return {
    contentsId: rows.map(({ contentId }) => contentId),
    categoriesParent: categoriesAt(0),
    categoriesChild: categoriesAt(1),
    categoriesGrandChild: categoriesAt(2),
    contents: rows.map(({ contentId, quantity }) => ({ id: contentId, quantity })),
    productsName: rows.map(({ product }) => product.name),
    brands: rows.map(({ product }) => product.brand?.name),
    quantities: rows.map(({ quantity }) => quantity),
    productsId: rows.map(({ product }) => product.id),
    combinationsName: rows.map(({ variant }) => variant),
    eanNo: listOf(lines).map((line) => line.ean_no),
    referenceCode: listOf(lines).map((line) => line.reference_code),
    classifications: rows.map(({ line }) => line.classification ?? ''),
    unitpPriceAfterDiscounts: rows.map(({ line }) => line.unit_price_after_discount ?? 0),
    unitpPrices: rows.map(({ line }) => line.unit_price ?? 0),
    priceRulesIds: rows.map(({ line }) => line.product_price_rule_id ?? ''),
    priceRulesNames: rows.map(({ line }) => line.product_price_rule_name ?? ''),
    discountfromVouchers: rows.map(({ line }) => line.discount_from_voucher ?? ''),
    totalQuantity: rows.reduce((total, { quantity }) => total + quantity, 0),
  };
}

function contentIdOf({ id, combination, tracker_combination_name }: Line) {
  if (tracker_combination_name) return tracker_combination_name;
  const { text } = getCombinationAttributeValue(combination, {
    joiner: '',
    reversedKeys: true,
    hideValues: true,
  });
  return `${id}_${text.replace(/\s+/g, '_')}`.toLowerCase();
}

/** The contents of an order, as the ad networks take them. */
export const parseProductContent = (lines: Lines) => ({
  contentId: listOf(lines).map((line) => ({ id: contentIdOf(line), quantity: String(line.quantity ?? 1) })),
  categoryParent: listOf(lines).map((line) => line.category_parent),
  categoryChild: listOf(lines).map((line) => line.category_child),
});
