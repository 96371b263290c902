import { cartService } from '@/services/cart';
import { catalogService } from '@/services/catalog';
import type { ApiFailure } from '@/types/api';
import type { Brand } from '@/types/brand';
import type { Voucher } from '@/types/offers';
import type { Product } from '@/types/product';
import { request } from '../../core/request';
import { makeTopic } from '../../core/topic';

interface OfProduct {
  productId: number;
}

/** What the product page shows around its product: the brand, vouchers, bundles and two rails. */
export class ProductExtras {
  getBrandDetailCatalogLoading = false;
  getBrandDetailCatalogResponse: Brand | null = null;
  getBrandDetailCatalogError: ApiFailure | null = null;

  getSpecialVoucherLoading = false;
  getSpecialVoucherResponse: Voucher[] | null = null;
  getSpecialVoucherError: ApiFailure | null = null;

  getProductCatalogBundleLoading = false;
  getProductCatalogBundleRespone: Product[] | null = null;
  getProductCatalogBundleError: ApiFailure | null = null;

  getPeopleAlsoBuyProductLoading = false;
  getPeopleAlsoBuyProductResponse: Product[] | null = null;
  getPeopleAlsoBuyProductError: ApiFailure | null = null;

  getTrendingCatalogProductLoading = false;
  getTrendingCatalogProductResponse: Product[] | null = null;
  getTrendingCatalogProductError: ApiFailure | null = null;

  constructor() {
    makeTopic(this);
  }

  getBrandDetailCatalogData(brand: { slug: string }) {
    return request(this, 'getBrandDetailCatalog', () => catalogService.getBrandDetailCatalog(brand), {
      about: brand,
    });
  }

  resetBrandDetailCatalogError() {
    this.getBrandDetailCatalogError = null;
  }

  getSpecialVoucherData(product: OfProduct) {
    return request(this, 'getSpecialVoucher', () => cartService.getSpecialVoucher(product), {
      about: product,
    });
  }

  getProductCatalogBundleData(product: OfProduct) {
    return request(
      this,
      {
        loading: 'getProductCatalogBundleLoading',
        response: 'getProductCatalogBundleRespone',
        error: 'getProductCatalogBundleError',
      },
      () => catalogService.getProductCatalogBundle(product),
      { about: product },
    );
  }

  getPeopleAlsoBuyProductData(product: OfProduct) {
    return request(this, 'getPeopleAlsoBuyProduct', () => catalogService.getProductPeopleAlsoBuy(product), {
      about: product,
    });
  }

  getTrendingCatalogProductData() {
    return request(this, 'getTrendingCatalogProduct', catalogService.getTrendingCatalogProduct);
  }
}
