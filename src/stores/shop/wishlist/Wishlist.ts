import { catalogService } from '@/services/catalog';
import { flipTo } from '@/stores/core/flipTo';
import { Pager } from '@/stores/core/Pager';
import { type Outcome, request, submit } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { RootStore } from '@/stores/RootStore';
import { branchEventAddToWishlist } from '@/stores/tracking/branchAdditions';
import type { ApiFailure, ListQuery } from '@/types/api';
import type { CartLineRef } from '@/types/cart';
import type { Product } from '@/types/product';
import type { WishlistCount, WishlistEntry, WishlistRemoval } from '@/types/wishlist';
import { showSuccessToast } from '@/utils/toast';

export interface WishlistToggle {
  data: WishlistEntry;
  /** Whether it is to be on the wishlist; by default the other way round. */
  isWanted?: boolean;
  onSuccess?: (isWishlisted: boolean) => void;
  /** Only an explicit false announces a removal. */
  isFromProductCardButton?: boolean;
}

interface Move {
  product: WishlistEntry[];
  productToDelete: CartLineRef[];
  /** Runs once the lines have left the bag. */
  callback?: () => void;
}

const PAGE_SIZE = 15;
const RECALLED = 100;

/** Each product's `default_combination` is the wishlisted variant. Two wished shades of a product are two entries. */
export const wishKey = ({ _id, default_combination }: Product) => default_combination?._id ?? _id;

const productPager = () =>
  new Pager<Product, ListQuery>({
    limit: ({ limit = PAGE_SIZE }) => limit,
    keyOf: wishKey,
    fetchPage: (query, page) => catalogService.getWishlist({ ...query, ...page }),
  });

export class Wishlist {
  readonly pager = productPager();
  /** The bag's strip, which the wishlist's own screens may cover. */
  readonly bagPager = productPager();

  getWishListCountLoading = false;
  getWishListCountResponse: WishlistCount | null = null;
  getWishListCountError: ApiFailure | null = null;

  addWishlistLoading = false;
  addWishlistError: ApiFailure | null = null;
  bulkAddWishlistLoading = false;
  bulkAddWishlistError: ApiFailure | null = null;
  removeWishListDataLoading = false;
  removeWishListDataError: ApiFailure | null = null;

  /** What was on it at the sign-in, or has been changed since, by variant id. It outranks the flags of products loaded before. */
  marks: Partial<Record<string, boolean>> = {};

  /** The product just added, for the collection picker. */
  wishlistedProduct: Product[] | null = null;
  selectedProductToCollection = false;

  constructor(private readonly root: RootStore) {
    makeTopic(this);
  }

  /** Null until it is first asked for, and empty while a new query loads. */
  get getWishlistResponse() {
    return this.pager.query ? this.pager.items : null;
  }

  get getWishlistLoading() {
    return this.pager.loading || this.pager.loadingMore;
  }

  /** Once she has signed in: the products on show were read for a guest, and lack her hearts. */
  recall() {
    const newest = () => catalogService.getWishlist({ skip: 0, limit: RECALLED });
    return request(this, { key: 'recall' }, newest, {
      onSuccess: (products) => {
        const listed = products?.map((product) => [wishKey(product), true]) ?? [];
        this.marks = { ...Object.fromEntries(listed), ...this.marks };
      },
    });
  }

  /** The first page; `pager.loadMore` adds the others. */
  getWishlistData(query: ListQuery = {}) {
    return this.pager.load(query);
  }

  /** The number for the same filter stays while it is counted anew, but not after a failure. */
  getWishListCountData(query: ListQuery = {}) {
    return request(this, 'getWishListCount', () => catalogService.getWishListCount(query), {
      about: query.filter ?? {},
      select: (_, body): WishlistCount => body,
      onFailure: () => {
        this.getWishListCountResponse = null;
      },
    });
  }

  /** Adds the variant, or removes it when it is on the wishlist. */
  addWishlistData({ data, isWanted, onSuccess, isFromProductCardButton }: WishlistToggle) {
    const flip = flipTo(
      isWanted,
      () => catalogService.addWishlist({ data }),
      ({ is_wishlisted }) => is_wishlisted,
    );
    return submit(this, 'addWishlist', flip, {
      select: ({ answer }) => answer.is_wishlisted,
      onSuccess: (isWishlisted) => {
        this.mark([data], isWishlisted);
        onSuccess?.(isWishlisted);
        if (isWishlisted) {
          showSuccessToast('Success add to wishlist');
          void branchEventAddToWishlist({ data });
          return;
        }
        this.drop(data);
        if (isFromProductCardButton === false) showSuccessToast('Success remove from wishlist');
      },
    });
  }

  removeWishListDataData({ param, onSuccess }: { param: WishlistRemoval; onSuccess?: () => void }) {
    return submit(this, 'removeWishListData', () => catalogService.removeWishListData(param), {
      onSuccess: () => {
        this.mark(param.products, false);
        for (const entry of param.products) this.drop(entry);
        onSuccess?.();
      },
    });
  }

  /** Moves lines of the bag, by default the selected ones, to the wishlist. */
  bulkAddWishlistData({ lines, callback }: { lines?: CartLineRef[] } & Pick<Move, 'callback'> = {}) {
    const moved = lines ?? this.root.shopStore.bag.getCartResponse?.products ?? [];
    return this.deleteAndAddToWishlist({
      product: moved.map(({ combination_id, id }) => ({
        product_combination_id: combination_id,
        product_id: id,
      })),
      productToDelete: moved.map(({ combination_id, id, special_price_voucher_id }) => ({
        combination_id,
        id,
        special_price_voucher_id,
      })),
      callback,
    });
  }

  /** The lines leave the bag only once the wishlist holds them. The outcome is that of the step that ended it. */
  async deleteAndAddToWishlist({ product, productToDelete, callback }: Move): Promise<Outcome<unknown>> {
    const { bag } = this.root.shopStore;
    const added = await submit(this, 'bulkAddWishlist', () =>
      catalogService.bulkAddWishlist({ products: product }),
    );
    if (added.status !== 'fulfilled') return added;
    this.mark(product, true);
    return bag.updateCartProductData({
      data: { cart_id: bag.getCartResponse?._id, products: productToDelete },
      callback,
    });
  }

  setWishlistedProduct(product: Product[] | null) {
    this.wishlistedProduct = product;
  }

  setSelectedProductToCollection(isSelected: boolean) {
    this.selectedProductToCollection = isSelected;
  }

  /** No product waits to be put into a new collection any more. */
  forgetProductsForCollection() {
    this.wishlistedProduct = null;
    this.selectedProductToCollection = false;
  }

  private mark(entries: WishlistEntry[], isWishlisted: boolean) {
    const changed = entries.map(({ product_combination_id }) => [product_combination_id, isWishlisted]);
    this.marks = { ...this.marks, ...Object.fromEntries(changed) };
    // Whoever comes back to the list must not read that it is empty.
    if (isWishlisted && this.pager.loadedItems?.length === 0) void this.pager.refresh();
  }

  private drop({ product_combination_id }: WishlistEntry) {
    for (const pager of [this.pager, this.bagPager])
      pager.remove(({ default_combination }) => default_combination?._id === product_combination_id);
    const count = this.getWishListCountResponse?.count;
    if (count) this.getWishListCountResponse = { success: true, count: count - 1 };
  }
}
