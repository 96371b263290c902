import { catalogService } from '@/services/catalog';
import { inSteps } from '@/stores/core/inSteps';
import { type Outcome, request, submit } from '@/stores/core/request';
import { revokeTickets } from '@/stores/core/tickets';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { Campaign, CampaignSection, NewArrivalEntry } from '@/types/campaign';
import {
  CATEGORY_PAGE_SIZE,
  categoryPaging,
  fetchCategoryPage,
  fetchNewArrivalSection,
  type LoadedSections,
} from './newArrivalEntries';

/** The new-arrivals campaign, whose products load a few sections at a time. */
export class NewArrivals {
  getNewArrivalCampaignLoading = false;
  getNewArrivalCampaignResponse: Campaign | null = null;
  getNewArrivalCampaignError: ApiFailure | null = null;
  getNewArrivalCampaignSectionResponse: NewArrivalEntry[] | null = null;
  getNewArrivalSectionMoreLoading = false;
  /** How many sections, from the top, have been asked for. */
  loadedSections = 0;
  /** Those of them whose products could not be had. */
  failedSections: CampaignSection[] = [];

  constructor() {
    makeTopic(this);
  }

  private get sections() {
    return this.getNewArrivalCampaignResponse?.sections ?? [];
  }

  /** Loads the products of the first `count` sections, or of all. */
  getNewArrivalCampaignData(count?: number) {
    revokeTickets(this);
    this.getNewArrivalSectionMoreLoading = false;
    this.getNewArrivalCampaignResponse = null;
    this.failedSections = [];

    return request(
      this,
      { loading: 'getNewArrivalCampaignLoading', error: 'getNewArrivalCampaignError' },
      inSteps(async (step) => {
        const campaign = await step(catalogService.getNewArrivalCampaign);
        const first = campaign?.sections?.slice(0, count) ?? [];
        return { campaign, loaded: first.length, ...(await fetchNewArrivalSection(first)) };
      }),
      {
        onSuccess: ({ campaign, loaded, entries, failed }) => {
          this.getNewArrivalCampaignResponse = campaign;
          this.getNewArrivalCampaignSectionResponse = entries;
          this.loadedSections = loaded;
          this.failedSections = failed;
        },
      },
    );
  }

  getNewArrivalSectionMore(count: number) {
    const loaded = this.loadedSections + count;
    return this.loadSections(this.sections.slice(this.loadedSections, loaded), loaded);
  }

  getFailedSections() {
    return this.loadSections(this.failedSections);
  }

  /** The first page of a category that was not open yet or, with `skip`, a further page. */
  fetchSectionCategoryProduct(banner_title: string, title: string, limit = CATEGORY_PAGE_SIZE, skip = 0) {
    return submit(this, { key: 'category' }, () => fetchCategoryPage(banner_title, title, skip, limit), {
      onSuccess: (page) => {
        if (!page?.length) return;
        const entries = this.getNewArrivalCampaignSectionResponse ?? [];
        const held = entries.find((entry) => entry.title === title && entry.banner_title === banner_title);
        const section = this.sections.find((candidate) => candidate.title === banner_title);
        const extended = {
          title,
          banner_title,
          products: skip > 0 ? [...(held?.products ?? []), ...page] : page,
          additional: categoryPaging(section, title, skip, limit),
        };
        this.getNewArrivalCampaignSectionResponse = held
          ? entries.map((entry) => (entry === held ? extended : entry))
          : [...entries, extended];
      },
    });
  }

  private async loadSections(
    wanted: CampaignSection[],
    loaded = this.loadedSections,
  ): Promise<Outcome<LoadedSections>> {
    if (wanted.length === 0 || this.getNewArrivalSectionMoreLoading) return { status: 'ignored' };

    return request(
      this,
      'getNewArrivalSectionMore',
      inSteps(() => fetchNewArrivalSection(wanted, wanted === this.failedSections)),
      {
        onSuccess: ({ entries, failed }) => {
          this.getNewArrivalCampaignSectionResponse = [
            ...(this.getNewArrivalCampaignSectionResponse ?? []),
            ...entries,
          ];
          this.loadedSections = loaded;
          this.failedSections = [
            ...this.failedSections.filter((section) => !wanted.includes(section)),
            ...failed,
          ];
        },
      },
    );
  }
}
