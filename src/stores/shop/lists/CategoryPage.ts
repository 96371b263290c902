import { cartService } from '@/services/cart';
import { catalogService } from '@/services/catalog';
import type { ApiFailure } from '@/types/api';
import type { Brand } from '@/types/brand';
import type { Category } from '@/types/category';
import type { FilterScreenState } from '@/types/filters';
import type { Voucher } from '@/types/offers';
import { getAlphabetNotNull } from '@/utils/alphabet';
import { brandOrigins } from '@/utils/brandIndex';
import { request } from '../../core/request';
import { makeTopic } from '../../core/topic';

/** The open category, and what its page shares with the filter and search screens. */
export class CategoryPage {
  getCategoryDetailLoading = false;
  getCategoryDetailResponse: Category | null = null;
  getCategoryDetailError: ApiFailure | null = null;

  getListVoucherByCategoryLoading = false;
  getListVoucherByCategoryResponse: Voucher[] | null = null;
  getListVoucherByCategoryError: ApiFailure | null = null;

  getShopCategoryScreenFilterLoading = false;
  /** The brands that have products in the category. */
  getShopCategoryScreenFilterResponse: Brand[] | null = null;
  getShopCategoryScreenFilterError: ApiFailure | null = null;

  /** What the filter screen applied last. */
  filterShopCategoryParamData: FilterScreenState | null = null;
  shopCategorySlug = '';

  constructor() {
    makeTopic(this);
  }

  get getShopCategoryFilterNotNullAlphabet() {
    const brands = this.getShopCategoryScreenFilterResponse;
    return brands && getAlphabetNotNull(brands);
  }

  get getShopCategoryFilterBrandOrigin() {
    const brands = this.getShopCategoryScreenFilterResponse;
    return (
      brands && brandOrigins([...new Map(brands.map((brand) => [brand.country_tag_id, brand])).values()])
    );
  }

  getCategoryDetail(idOrSlug: string) {
    return request(this, 'getCategoryDetail', () => catalogService.getDetailCategory(idOrSlug), {
      about: idOrSlug,
    });
  }

  getListVoucherByCategory(id: string) {
    return request(this, 'getListVoucherByCategory', () => cartService.getListVoucher(id), { about: id });
  }

  getShopCategoryScreenFilter(slug: string) {
    return request(this, 'getShopCategoryScreenFilter', () => catalogService.getCategoriesFilter(slug), {
      about: slug,
    });
  }

  setShopCategoryParam(state: FilterScreenState) {
    this.filterShopCategoryParamData = state;
  }

  resetFilterShopCategoryParamData() {
    this.filterShopCategoryParamData = null;
  }

  setShopCategorySlug(slug = '') {
    this.shopCategorySlug = slug;
  }
}
