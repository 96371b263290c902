import type { CatalogProduct } from './products';
import { fold } from './slug';

/** How much of a word must be right for a near match. */
const STEM_LENGTH = 4;

const wordsOf = (keyword: string) => fold(keyword).split(/\s+/).filter(Boolean);

const searchTexts = new Map<number, string>();

function searchTextOf({ id, name, brand, categories, tags }: CatalogProduct) {
  const text =
    searchTexts.get(id) ??
    fold([name, ...[brand, ...categories, ...tags].map((part) => part.name)].join(' '));
  searchTexts.set(id, text);
  return text;
}

/** The rows whose text holds every word of the keyword. */
export function named<Row>(rows: readonly Row[], keyword: string, textOf: (row: Row) => string) {
  const words = wordsOf(keyword);
  return rows.filter((row) => words.every((word) => fold(textOf(row)).includes(word)));
}

export function exactMatches(products: readonly CatalogProduct[], keyword: string) {
  const words = wordsOf(keyword);
  return products.filter((product) => words.every((word) => searchTextOf(product).includes(word)));
}

/** The exact matches or, when there are none, the products that share the start of a word with the keyword. */
export function closestMatches(products: readonly CatalogProduct[], keyword: string) {
  const exact = exactMatches(products, keyword);
  if (exact.length > 0) return exact;
  const stems = wordsOf(keyword).flatMap((word) =>
    word.length >= STEM_LENGTH ? word.slice(0, STEM_LENGTH) : [],
  );
  return products.filter((product) => stems.some((stem) => searchTextOf(product).includes(stem)));
}
