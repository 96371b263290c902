import { catalogService } from '@/services/catalog';
import { TROVIA_PAGE_SIZE } from '@/services/publicApi/trovia';
import type { TroviaProduct } from '@/types/trovia';
import { inSteps, type Step } from '../core/inSteps';
import { Pager } from '../core/Pager';
import { makeTopic } from '../core/topic';

interface Order {
  sort: string;
}

interface Page {
  id: string;
  items: TroviaProduct[];
  total?: number;
}

/** One of the two catalogues of products that the signed-in user can buy with points. */
export class Catalogue {
  /** Null while the user is not known to have a catalogue of this type. */
  id: string | null = null;
  /** Unlike the pager's total, it stays while the list reloads. */
  count = 0;

  readonly pager: Pager<TroviaProduct, Order, Page | null> = new Pager({
    limit: TROVIA_PAGE_SIZE,
    keepWhileLoading: true,
    fetchPage: ({ sort }, { skip }) => inSteps(this, 'page', (step) => this.fetchPage(step, sort, skip))(),
    select: (page) => ({ items: page?.items ?? [], total: page?.total }),
    onPage: (page) => {
      this.id = page?.id ?? null;
      this.count = page ? (page.total ?? this.count) : 0;
    },
  });

  constructor(private readonly type: 'exclusive' | 'more') {
    makeTopic(this);
  }

  get products() {
    return this.id ? this.pager.items : null;
  }

  get loading() {
    return this.pager.loading || this.pager.loadingMore;
  }

  /** Finds the user's catalogue and its first page; `pager.loadMore` adds the others. */
  load(order: Order) {
    return this.pager.load(order);
  }

  private async fetchPage(step: Step, sort: string, skip: number): Promise<Page | null> {
    const id =
      skip > 0 ? this.id : (await step(() => catalogService.getAurelotUser({ type: this.type, sort })))?._id;
    if (!id) return null;
    const total = skip > 0 ? undefined : await step(() => catalogService.getAurelotProductCount({ id }));
    const items = await step(() => catalogService.getAurelotProduct({ id, sort, skip }));
    return { id, total, items: items ?? [] };
  }
}
