import { cartService } from '@/services/cart';
import { catalogService } from '@/services/catalog';
import type { ApiFailure } from '@/types/api';
import type { Brand } from '@/types/brand';
import type { Voucher } from '@/types/offers';
import type { Product } from '@/types/product';
import { request } from '../../core/request';
import { makeTopic, resetTopic } from '../../core/topic';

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

  resetProductExtras() {
    resetTopic(this);
  }

  getBrandDetailCatalogData(brand: { slug: string }) {
    this.getBrandDetailCatalogResponse = null;
    return request(this, 'getBrandDetailCatalog', () => catalogService.getBrandDetailCatalog(brand));
  }

  resetBrandDetailCatalogError() {
    this.getBrandDetailCatalogError = null;
  }

  getSpecialVoucherData(product: OfProduct) {
    // Like the bundles below: another product's offers must not pass for this one's if the request fails.
    this.getSpecialVoucherResponse = null;
    return request(this, 'getSpecialVoucher', () => cartService.getSpecialVoucher(product));
  }

  getProductCatalogBundleData(product: OfProduct) {
    this.getProductCatalogBundleRespone = null;
    return request(
      this,
      {
        loading: 'getProductCatalogBundleLoading',
        response: 'getProductCatalogBundleRespone',
        error: 'getProductCatalogBundleError',
      },
      () => catalogService.getProductCatalogBundle(product),
    );
  }

  getPeopleAlsoBuyProductData(product: OfProduct) {
    return request(this, 'getPeopleAlsoBuyProduct', () => catalogService.getProductPeopleAlsoBuy(product));
  }

  getTrendingCatalogProductData() {
    this.getTrendingCatalogProductResponse = null;
    return request(this, 'getTrendingCatalogProduct', catalogService.getTrendingCatalogProduct);
  }
}
