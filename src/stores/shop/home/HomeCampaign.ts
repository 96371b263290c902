import { homepageService } from '@/services/homepage';
import { inSteps, type Step } from '@/stores/core/inSteps';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { Campaign, CampaignCategoryGroup, CampaignProductGroup } from '@/types/campaign';
import type { HomeSection } from '@/types/home';
import type { Product } from '@/types/product';
import { atMost, LONGEST_WAIT_MS } from '@/utils/atMost';
import { withNextMove } from '@/utils/moves';
import { loadCampaignProducts } from '../campaigns/campaignProducts';
import { FALLBACK_SECTIONS, homeSections, OPENING_SECTIONS, showsValuePacks } from './homeSections';

async function loadLayout(step: Step) {
  const campaign = await step(homepageService.getHomePageCampaign);
  if (!campaign?.sections?.some(showsValuePacks)) return { campaign, packs: [] };
  // The home waits for them. If they fail or take too long, the section lists the shop's other packs.
  const packs = await atMost(LONGEST_WAIT_MS, step(homepageService.getHomeValuePack)).catch(() => null);
  return { campaign, packs: packs ?? [] };
}

/** The campaign-built home. It shares no field with the campaign page, which opens on top of it. */
export class HomeCampaign {
  getHomePageCampaignLoading = false;
  getHomePageCampaignResponse: Campaign | null = null;
  getHomePageCampaignError: ApiFailure | null = null;
  lazyComponentData: HomeSection[] | null = null;

  getProductHomepageCampaignLoading = false;
  /** The same campaign, once its products have arrived. */
  getCampaignResponseFromHomepage: Campaign | null = null;
  getProductHomepageCampaignResponse: CampaignProductGroup[] | null = null;
  getProductHomepageCampaignCategoryResponse: CampaignCategoryGroup[] | null = null;
  getProductHomepageBannerResponse: Product[] | null = null;

  constructor() {
    makeTopic(this);
  }

  get allProductSectionData() {
    return this.sectionOfType('homepage_all_product_title');
  }

  get nearestStoreSectionData() {
    return this.sectionOfType('homepage_nearest_store');
  }

  get flashsaleSectionData() {
    return this.sectionOfType('homepage_flashsale_title');
  }

  get recentlyViewedData() {
    return this.sectionOfType('homepage_recently_viewed');
  }

  getHomePageCampaignData() {
    // After a failure the home's own blocks stay on show until the campaign has come.
    if (!this.getHomePageCampaignError) this.lazyComponentData = OPENING_SECTIONS;
    return request(
      this,
      { loading: 'getHomePageCampaignLoading', error: 'getHomePageCampaignError' },
      inSteps(loadLayout),
      {
        onSuccess: ({ campaign, packs }) => {
          this.getHomePageCampaignResponse = campaign;
          this.lazyComponentData = homeSections(campaign?.sections ?? [], packs);
          if (campaign?.sections?.length) void this.loadProducts(campaign);
        },
        onFailure: () => {
          this.lazyComponentData = FALLBACK_SECTIONS;
        },
      },
    );
  }

  /** What could not be had before: the campaign or its products. */
  async loadMissing() {
    if (this.getHomePageCampaignError) return this.getHomePageCampaignData();
    const campaign = this.getHomePageCampaignResponse;
    const isWhole = this.getCampaignResponseFromHomepage || this.getProductHomepageCampaignLoading;
    if (campaign?.sections?.length && !isWhole) return this.loadProducts(campaign);
  }

  setLoadedHomepageComponents(type: HomeSection['type']) {
    const sections = this.lazyComponentData ?? [];
    const first = sections.find((section) => section.type === type);
    if (!first || first.isComponentLoaded) return;
    this.lazyComponentData = sections.map((section) =>
      section === first ? { ...section, isComponentLoaded: true } : section,
    );
  }

  private sectionOfType(type: string) {
    return (
      this.getHomePageCampaignResponse?.sections?.filter((section) => section.type === type).at(-1) ?? null
    );
  }

  /** Sections that take too long hold up no others. They come with the user's next move, so that they push nothing away. */
  private loadProducts(
    campaign: Campaign,
    load = (step: Step) =>
      loadCampaignProducts(
        { slug: campaign.slug || 'homepage', fromHome: true, step },
        campaign.sections ?? [],
      ),
  ) {
    this.getCampaignResponseFromHomepage = null;
    return request(this, { loading: 'getProductHomepageCampaignLoading' }, inSteps(load), {
      onSuccess: ({ groups, categoryGroups, bannerProducts, leftOut, whole }) => {
        this.getCampaignResponseFromHomepage = campaign;
        this.getProductHomepageCampaignResponse = groups;
        this.getProductHomepageCampaignCategoryResponse = categoryGroups;
        this.getProductHomepageBannerResponse = bannerProducts;
        if (leftOut.length > 0) void this.loadProducts(campaign, () => withNextMove(whole()));
      },
    });
  }
}
