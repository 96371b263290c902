export interface Coordinates {
  latitude: number;
  longitude: number;
}

export interface OfflineStore {
  _id: string;
  /** The digits of the store's code. */
  id: number;
  name: string;
  alias?: string;
  /** Only a "physical_store" has a page. */
  type?: string;
  image?: string;
  address?: string;
  /** A record in the list of all stores, the name alone in answers about a position. */
  city?: { id: string; name: string } | string;
  information?: Partial<Coordinates> & { time_open?: string; link_map?: string };
  /** Kilometres from the position of the request. */
  distance?: number | null;

  /** In answers about one variant, like the two below. */
  is_low_stock?: boolean;
  out_of_stock?: boolean;
  in_store_pickup?: boolean;
}

export interface NearMeGroup {
  city: string;
  stores: OfflineStore[];
}

export interface MissingProduct {
  id_product: number;
  combination_id: string;
  image_url?: string;
  brand_name?: string;
  product_name?: string;
}

/** A store as a place to collect the cart. */
export interface PickupStore extends OfflineStore, Partial<Coordinates> {
  /** The cart's lines that the store does not hold. */
  products?: MissingProduct[];
  is_out_of_stock?: boolean;
  /** The store holds none of the cart's lines. */
  is_no_products_exists?: boolean;
  /** Kilometres from the user; the app works it out. */
  calculatedDistance?: number;
}
