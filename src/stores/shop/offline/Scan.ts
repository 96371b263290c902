import { catalogService } from '@/services/catalog';
import { publicApiService } from '@/services/publicApi';
import { attempt, request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ListQuery } from '@/types/api';
import type { Product } from '@/types/product';
import type { ScanFeedback } from '@/types/scan';

interface ScanData {
  /** The `_id` of the product that was found. */
  id: string;
  scan: string;
}

export class Scan {
  loadingScanedProductDetails = false;
  /** The last scan, until the user has said whether it found the right product. */
  scanData: ScanData | null = null;

  constructor() {
    makeTopic(this);
  }

  getScanProductDetails(
    query: ListQuery,
    onFound: (product: Product) => void,
    onNotFound: (reason: 'barcode_not_found' | 'error') => void,
  ) {
    this.scanData = null;
    return request(
      this,
      { loading: 'loadingScanedProductDetails' },
      () => catalogService.getProductScannedResult(query),
      {
        select: (products) => {
          if (!Array.isArray(products)) throw new Error('The answer lacks a product list');
          return products[0];
        },
        onSuccess: (product) => (product ? onFound(product) : onNotFound('barcode_not_found')),
        onFailure: () => onNotFound('error'),
      },
    );
  }

  setScanData(scan: ScanData) {
    this.scanData = scan;
  }

  submitScanFeedback(feedback: ScanFeedback) {
    this.scanData = null;
    return attempt(() => publicApiService.submitScanFeedback(feedback));
  }
}
