import type { Filter } from '@/types/api';
import type { Banner } from '@/types/banner';
import type { GlobalSearchQuery, GlobalSearchResult, SearchType } from '@/types/search';
import { literalPattern } from '@/utils/text';

export const PAUSE_MS = 1000;
export const BEST_SELLING = '-is_active_in_tavrine -total_orders';

export const OLD_REQUEST = { is_old_request: true, is_old_response: false };

export const isLongKeyword = (keyword: string) => keyword.length >= 3;

const keywordFilter = (keyword: string, types: readonly SearchType[], more?: Filter) => ({
  keyword,
  types,
  ...OLD_REQUEST,
  ...more,
});

export const suggestionQuery = (keyword: string, limit: number, more?: Filter): GlobalSearchQuery => ({
  filter: keywordFilter(keyword, ['tag', 'banner', 'category', 'brand', 'add-review'], more),
  limit,
  skip: 0,
});

export const resultQuery = (keyword: string, sort: string, conditions?: Filter): GlobalSearchQuery => ({
  filter: keywordFilter(keyword, ['add-review', 'brand'], conditions),
  limit: 16,
  skip: 0,
  sort,
});

export const promoRowsFor = (keyword: string, promos: readonly Banner[] = []) =>
  promos.filter(({ title = '' }) => title.toLowerCase().includes(keyword.toLowerCase()));

export const hasMatches = (result: GlobalSearchResult | null) =>
  Boolean(result?.brand?.length || result?.['add-review']?.length);

/** Something was found, but nothing exactly. Here even an empty "exact" list counts as an exact match. */
export const isOnlySimilar = (result: GlobalSearchResult | null) =>
  hasMatches(result) && !result?.exact_brand && !result?.exact_product;

/** The answer has come and says so; a missing list says nothing. */
export const isNothingFound = (result: GlobalSearchResult | null) =>
  result?.brand?.length === 0 && result['add-review']?.length === 0;

export interface Piece {
  text: string;
  isBold: boolean;
}

/** Marks every occurrence of the keyword, as plain text and in any case. */
export function markKeyword(text: string, keyword: string): Piece[] {
  if (!keyword) return [{ text, isBold: false }];
  return markMatches(text, new RegExp(`(${literalPattern(keyword)})`, 'i'));
}

/** `pattern` has one group, around all of it. */
export const markMatches = (text: string, pattern: RegExp): Piece[] =>
  text.split(pattern).map((piece, index) => ({ text: piece, isBold: index % 2 === 1 }));

export const markWords = (text: string, isBold: (word: string) => boolean): Piece[] =>
  text.split(/( )/).map((word) => ({ text: word, isBold: word !== ' ' && isBold(word) }));
