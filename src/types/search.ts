import type { Filter, ListQuery } from './api';
import type { Banner } from './banner';
import type { Brand } from './brand';
import type { CatalogTag, Category } from './category';
import type { ListedUser } from './communityUser';
import type { FlashSale } from './flashSale';
import type { Product } from './product';

/** "add-review" stands for products. */
export type SearchType =
  'tag' | 'banner' | 'category' | 'brand' | 'add-review' | 'article' | 'video' | 'user';

export interface GlobalSearchQuery {
  filter: Filter & { keyword: string; types: readonly SearchType[] };
  limit: number;
  skip?: number;
  sort?: string;
  fields?: string;
}

export interface FoundArticle {
  _id: string;
  article?: { post_title?: string; image_s3?: string };
}

export interface FoundVideo {
  _id: string;
  video?: { youtube_id?: string; post_title?: string };
  category?: { name?: string };
}

/** A type's list is present when it was asked for; an "exact" list only when something matched exactly. */
export interface GlobalSearchResult {
  'add-review'?: Product[];
  'add-review_count'?: number;
  exact_product?: Product[];
  brand?: Brand[];
  exact_brand?: Brand[];
  category?: Category[];
  tag?: CatalogTag[];
  banner?: Banner[];
  article?: FoundArticle[];
  article_count?: number;
  exact_article?: FoundArticle[] | boolean;
  video?: FoundVideo[];
  video_count?: number;
  exact_video?: FoundVideo[] | boolean;
  user?: ListedUser[];
  user_count?: number;
  exact_user?: ListedUser[] | boolean;
}

/** One record for each type that was asked for. */
export type GlobalSearchCounts = Partial<Record<SearchType, number>>[];

interface Suggested {
  brands?: Brand[];
  products?: Product[];
}

export type TrendingSuggestions = Partial<Record<'trending' | 'new_exclusive', Suggested>>;

/** The products of the brand that a keyword names. */
export type KeywordSuggestions = Partial<Record<'best_seller' | 'new_arrival', Suggested>>;

export interface SearchHistoryEntry {
  _id: string;
  keyword: string;
}

export interface SearchHistoryClick {
  entity_id: string | null;
  keyword: string;
  entity_type: string;
}

/** What a search inside each kind of page answers. */
export interface LocalSearchAnswers {
  brand: Product[];
  category: Product[];
  'new-arrival': Product[];
  'best-seller': Product[];
  /** A page of the first generation answers with its sections. */
  promotion: Product[] | { sections?: { title: string; type?: string; product?: Product[] }[] };
  flashsale: FlashSale[];
}

export interface LocalSearchQuery extends ListQuery {
  /** The slug of the brand or category, the generation of a campaign page, or the tab of the promotions. */
  search?: string;
  /** The campaign's. */
  slug?: string;
}
