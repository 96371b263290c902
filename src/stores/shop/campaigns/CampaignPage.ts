import { catalogService } from '@/services/catalog';
import { inSteps, type Step } from '@/stores/core/inSteps';
import { type Outcome, request, submit } from '@/stores/core/request';
import { revokeTickets } from '@/stores/core/tickets';
import { makeTopic } from '@/stores/core/topic';
import type { RootStore } from '@/stores/RootStore';
import type { ApiFailure } from '@/types/api';
import type {
  Campaign,
  CampaignCategoryGroup,
  CampaignProductGroup,
  CampaignSection,
} from '@/types/campaign';
import type { Product } from '@/types/product';
import type { CampaignTab } from './CampaignTab';
import { loadCampaignProducts, loadPromotionProducts } from './campaignProducts';
import { categoryPageSize, tabFilter, withHeldPages, withPage } from './groups';

interface PageRef {
  slug: string;
  isPromotion?: boolean;
}

interface FurtherPage extends PageRef {
  title: string;
  skip: number;
  /** For a section of a tab, like `tabCode`. */
  index?: number;
  tabCode?: string;
}

interface CategoryPage {
  slug: string;
  parent_title: string;
  title: string;
  skip: number;
  is_slider?: boolean;
}

async function loadPage({ slug, isPromotion }: PageRef, isOnShow: boolean, step: Step) {
  const page = await step(() => catalogService.getCampaign({ slug, isPromotion }));
  const sections = page?.sections ?? [];
  if (!isPromotion && sections.length === 0) return null;
  const load = isPromotion ? loadPromotionProducts : loadCampaignProducts;
  const loaded = await load({ slug, fromHome: false, step }, sections);
  // Nobody waits for a page that is on show, and none of its sections may go for being slow.
  return { page, ...(isOnShow ? await loaded.whole() : loaded) };
}

function fetchFurtherPage({ slug, title, skip, isPromotion, index, tabCode }: FurtherPage) {
  if (isPromotion) return catalogService.getProductPromotionCampaign({ slug, title, skip });
  return catalogService.getProductCampaign({
    slug,
    title,
    skip,
    ...(tabCode && { index, filter: tabFilter(tabCode) }),
  });
}

/** The open campaign or promotion page, with the products of its sections. */
export class CampaignPage {
  getCampaignLoading = false;
  /** Stays null for a campaign without sections. */
  getCampaignResponse: Campaign | null = null;
  getCampaignError: ApiFailure | null = null;
  /** Its sections that took too long. */
  leftOut: CampaignSection[] = [];
  savedSlug = '';

  getProductCampaignResponse: CampaignProductGroup[] | null = null;
  getProductCampaignCategoryResponse: CampaignCategoryGroup[] | null = null;
  getProductBannerResponse: Product[] | null = null;
  /** A further page of some section is loading. */
  campaignDataFetching = false;

  /** What the in-page search looks in. */
  campaignSlug: string | null = null;
  campaignType: string | null = null;
  isVideoPlaybackPaused = false;

  constructor(private readonly root: RootStore) {
    makeTopic(this);
  }

  getCampaignData(ref: PageRef) {
    // Sections of different campaigns share titles, so a late page of the last one must not land here.
    revokeTickets(this);
    this.campaignDataFetching = false;
    if (ref.slug !== this.savedSlug) {
      this.getCampaignResponse = null;
      this.getProductCampaignResponse = null;
      this.getProductCampaignCategoryResponse = null;
    }
    this.savedSlug = ref.slug;
    const isOnShow = this.getCampaignResponse !== null;

    return request(
      this,
      { loading: 'getCampaignLoading', error: 'getCampaignError' },
      inSteps((step) => loadPage(ref, isOnShow, step)),
      {
        onSuccess: (loaded) => {
          if (!loaded) return;
          this.getCampaignResponse = loaded.page;
          this.leftOut = loaded.leftOut;
          this.getProductCampaignResponse = withHeldPages(loaded.groups, this.getProductCampaignResponse);
          this.getProductCampaignCategoryResponse = withHeldPages(
            loaded.categoryGroups,
            this.getProductCampaignCategoryResponse,
          );
          this.getProductBannerResponse = loaded.bannerProducts;
        },
      },
    );
  }

  async getCampaignProductCategoryData({
    slug,
    parent_title,
    title,
    skip,
    is_slider,
  }: CategoryPage): Promise<Outcome<Product[]>> {
    if (!this.getProductCampaignCategoryResponse) return { status: 'ignored' };
    const limit = categoryPageSize(is_slider);
    const extend = (page: Product[]) => (group: CampaignCategoryGroup) =>
      group.parent_title === parent_title && group.title === title
        ? { ...withPage(group, page, skip), next: skip + limit < group.total, is_loaded: true }
        : group;

    return submit(
      this,
      { key: 'category' },
      () => catalogService.getProductCampaign({ slug, title: parent_title, category: title, limit, skip }),
      {
        onSuccess: (page) => {
          this.getProductCampaignCategoryResponse =
            this.getProductCampaignCategoryResponse?.map(extend(page)) ?? null;
        },
      },
    );
  }

  /** With a `tabCode`, the page belongs to `tab`. */
  fetchMoreCampaignData(wanted: FurtherPage, tab: CampaignTab = this.root.shopStore.campaignTab) {
    const { title, skip, tabCode } = wanted;
    return submit(this, { loading: 'campaignDataFetching' }, () => fetchFurtherPage(wanted), {
      onSuccess: (page) => {
        const extended = (groups: CampaignProductGroup[] | null) =>
          groups?.map((group) =>
            group.title === title && group.tabCode === (tabCode || undefined)
              ? withPage(group, page, skip)
              : group,
          ) ?? null;
        if (tabCode) tab.getProductCampaignTabResponse = extended(tab.getProductCampaignTabResponse);
        else this.getProductCampaignResponse = extended(this.getProductCampaignResponse);
      },
    });
  }

  resetCampaignData() {
    this.getCampaignError = null;
    this.getCampaignResponse = null;
  }

  setCampaignSlug(slug = '', type = '') {
    this.campaignSlug = slug;
    this.campaignType = type;
  }

  toggleVideoPlayback(paused = false) {
    this.isVideoPlaybackPaused = paused;
  }
}
