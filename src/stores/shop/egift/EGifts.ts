import { catalogService } from '@/services/catalog';
import { egiftTemplateService } from '@/services/egiftTemplate';
import { Pager } from '@/stores/core/Pager';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure, ListQuery } from '@/types/api';
import type { Brand } from '@/types/brand';
import type { Category } from '@/types/category';
import type { EGiftMessageTemplate } from '@/types/egift';
import type { FilterScreenState } from '@/types/filters';
import type { Product } from '@/types/product';

const PAGE_SIZE = 16;

/** The e-gift cards on sale, their filter, and the ready-made messages. */
export class EGifts {
  getEGifIDCategoryLoading = false;
  getEGifIDCategoryRsponse: string | null = null;
  getEGifIDCategoryError: ApiFailure | null = null;

  readonly pager = new Pager<Product, ListQuery>({
    limit: ({ limit = PAGE_SIZE }) => limit,
    fetchPage: (query, page) => catalogService.getEGiftProducts({ ...query, ...page }),
    count: (query) => catalogService.getEGiftProductsCount(query),
  });

  getEGiftScreenFilterLoading = false;
  getEGiftScreenFilterResponse: Brand[] | null = null;
  getEGiftScreenFilterError: ApiFailure | null = null;
  /** The filter screen's last choices. */
  filterEgiftParamData: FilterScreenState | null = null;

  getMessagesTemplateLoading = false;
  getMessagesTemplateResponse: EGiftMessageTemplate[] | null = null;
  getMessagesTemplateError: ApiFailure | null = null;

  constructor() {
    makeTopic(this);
  }

  get getEGiftListResponse() {
    return this.pager.loadedItems;
  }

  get getEGiftListLoading() {
    return this.pager.loading || this.pager.loadingMore;
  }

  get getEGiftCountProductLoading() {
    return this.pager.counting;
  }

  get getEGiftCountProductResponse() {
    return this.pager.total ?? 0;
  }

  getEGifIDCategory() {
    this.getEGifIDCategoryRsponse = null;
    return request(
      this,
      {
        loading: 'getEGifIDCategoryLoading',
        response: 'getEGifIDCategoryRsponse',
        error: 'getEGifIDCategoryError',
      },
      catalogService.getEGiftCategoryID,
      { select: (category: Category) => category?._id ?? null },
    );
  }

  /** The first page and the count; `pager.loadMore` adds the others. */
  getEGiftList(query: ListQuery) {
    return this.pager.load(query);
  }

  /** Counts the list's cards again, as each first page does. */
  getEGiftCountProduct() {
    return this.pager.recount();
  }

  getEGiftScreenFilter(categoryId: string) {
    this.getEGiftScreenFilterResponse = null;
    return request(this, 'getEGiftScreenFilter', () => catalogService.getEGiftScreenFilter(categoryId));
  }

  setEgiftParam(choices: FilterScreenState) {
    this.filterEgiftParamData = choices;
  }

  resetFilterEgiftParamData() {
    this.filterEgiftParamData = null;
  }

  getMessagesTemplateData() {
    this.getMessagesTemplateResponse = null;
    return request(this, 'getMessagesTemplate', egiftTemplateService.getMessageTemplates);
  }
}
