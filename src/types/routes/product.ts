import type { PackEntry } from '../product';

/** Where the user came from, for the product-view event. */
export interface ProductReferrer {
  isPeopleAlsoBuy?: boolean;
  isProductRecomended?: boolean;
  isProductTrending?: boolean;
  isProductPopular?: boolean;
  isSearchInitial?: boolean;
}

export interface ProductPageParams extends ProductReferrer {
  /** The product's slug, or its id where the opener knows no slug. */
  slug: string;
  id?: string | number;
  product_id?: string | number;
  title?: string;
  /** The page takes the product's name as its title. */
  isNoTitle?: boolean;
  isFromScan?: boolean;
}

/** The names of the attribute values to select in advance. */
export interface VariantPreset {
  variant?: string;
  shade?: string;
  size?: string;
}

export type ProductRoutes = {
  /** `status` is true when the tile showed the product as unavailable. */
  ProductDetailScreen: ProductPageParams & VariantPreset & { status?: boolean };
  QuickViewScreen: { data: PackEntry };
  ImageViewerScreen: { visible: boolean; imageList: { uri: string }[]; defaultIndex?: number };
};
