import type { Author } from './communityUser';
import type { Product } from './product';
import type { ProductReview } from './review';

/** "kivo" is public. */
export type Visibility = 'private' | 'kivo';

export interface CollectionCover {
  media_type: 'image';
  /** Empty or null when there is no cover. */
  url: string | null;
}

export interface CollectionProductEntry {
  id: Product['id'];
  name: string;
  /** The product's cover picture. */
  image?: string;
  /** The brand's name. */
  manufacture_name?: string;
}

export interface Collection {
  /** Every change goes by this id. */
  _id: string;
  /** The collection's post. The detail page and the web link go by this id. */
  newsfeed_id?: string;
  title: string;
  description?: string;
  cover?: CollectionCover;
  visibility_to?: Visibility;
  /** Pinned on the owner's profile page. */
  is_featured?: boolean;
  products?: CollectionProductEntry[];
  total_products?: number;
  user?: Author;
  created_at?: string;
}

export interface CollectionProduct extends Product {
  /** The review that the collection's owner wrote of this product. */
  reviews?: ProductReview;
}

export interface CollectionProducts {
  _id: string;
  total_products: number;
  products: CollectionProduct[];
}

export interface NewCollection {
  cover: CollectionCover;
  description: string;
  is_featured: boolean;
  is_private: boolean;
  products: CollectionProductEntry[];
  title: string;
}

export type CollectionEdit = Partial<Pick<NewCollection, 'title' | 'description' | 'is_private' | 'cover'>>;
