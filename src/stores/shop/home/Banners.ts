import { catalogService } from '@/services/catalog';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { Banner, BannersByLocation } from '@/types/banner';
import { pictureOfType } from '@/utils/banners';
import { isHomeRevampOn } from '@/utils/homeRevamp';
import { getVideoDuration } from '@/utils/videoDuration';

/** Each field takes its location's whole list, and keeps what it has when an answer lacks the location. */
const LIST_FIELDS = [
  ['homeBannerCarouselData', 'home'],
  ['brandLaunchBannerData', 'brand_launch'],
  ['floatingIconShopData', 'floating_icon_apps'],
  ['regularFlashsaleThemeData', 'regular_flashsale_theme'],
  ['dailyDealsBannerData', 'daily_deals'],
  ['emergencyAnnouncementBannerData', 'emergency_anouncement'],
] as const;

const UNKNOWN_VIDEO_SECONDS = 4;

async function withDuration(popup: Banner): Promise<Banner> {
  const url = pictureOfType(popup, 'image_mobile');
  if (!url?.endsWith('.mp4')) return popup;
  return { ...popup, duration: await getVideoDuration(url).catch(() => UNKNOWN_VIDEO_SECONDS) };
}

/** The banners of the home, and whether those that can be closed still show. */
export class Banners {
  getAllBannerLoading = true;
  getAllBannerResponse: BannersByLocation | null = null;
  getAllBannerError: ApiFailure | null = null;
  getExclusiveBannersLoading = false;
  getExclusiveBannersError: ApiFailure | null = null;

  topBannerData: Banner | null = null;
  bottomBannerData: Banner | null = null;
  homeBannerCarouselData: Banner[] | null = null;
  brandLaunchBannerData: Banner[] | null = null;
  floatingIconShopData: Banner[] | null = null;
  tavrineExclusiveBannerData: Banner[] | null = null;
  regularFlashsaleThemeData: Banner[] | null = null;
  dailyDealsBannerData: Banner[] | null = null;
  emergencyAnnouncementBannerData: Banner[] | null = null;
  secondaryBannerData: { titleData: Banner | null; bannerData: Banner[] | null } = {
    titleData: null,
    bannerData: null,
  };
  popupBannerData: Banner[] | null = null;

  popUpBannerVisible = true;
  floatingBannerShop = true;
  floatingBottomBannerVisible = true;

  getDeliveryBannerLoading = false;
  getDeliveryBannerResponse: Banner | null = null;
  getDeliveryBannerError: ApiFailure | null = null;

  private newestPopups: Banner[] | null = null;

  constructor() {
    makeTopic(this);
  }

  async getAllBannerData({ isRefresh }: { isRefresh?: boolean } = {}) {
    if (isRefresh) {
      this.openPopUpBanner();
      this.openFloatingBannerShop();
    }
    const outcome = await request(this, 'getAllBanner', () => catalogService.getBannerAll(), {
      select: (answer) => answer ?? {},
      onSuccess: (answer) => this.spread(answer),
    });
    if (outcome.status === 'fulfilled' && outcome.data.popup_banner)
      await this.keepPopups(outcome.data.popup_banner);
    return outcome;
  }

  /** The one location that the request for all of them leaves out. */
  getExclusiveBanners() {
    return request(
      this,
      {
        loading: 'getExclusiveBannersLoading',
        response: 'tavrineExclusiveBannerData',
        error: 'getExclusiveBannersError',
      },
      () => catalogService.getBannerAll({ filter: ['tavrine_exclusive'] }),
      {
        select: (answer: BannersByLocation | null) =>
          answer?.tavrine_exclusive ?? this.tavrineExclusiveBannerData ?? [],
      },
    );
  }

  getDeliveryBannerData() {
    return request(
      this,
      'getDeliveryBanner',
      () => catalogService.getSpecificBanner('checkout_delivery_text'),
      {
        select: (found: Banner[] | null) => found?.[0] ?? this.getDeliveryBannerResponse,
      },
    );
  }

  openPopUpBanner() {
    this.popUpBannerVisible = true;
  }

  closePopUpBanner() {
    this.popUpBannerVisible = false;
  }

  openFloatingBannerShop() {
    this.floatingBannerShop = true;
  }

  closeFloatingBannerShop() {
    this.floatingBannerShop = false;
  }

  closeFloatingBottomBanner() {
    this.floatingBottomBannerVisible = false;
  }

  private spread(answer: BannersByLocation) {
    this.topBannerData = answer.top_banners?.[0] ?? this.topBannerData;
    this.bottomBannerData = answer.bottom_ribbon_banner?.[0] ?? this.bottomBannerData;
    for (const [field, location] of LIST_FIELDS) {
      // Null stands for slides that are still to come.
      this[field] = answer[location] ?? this[field] ?? (location === 'home' ? [] : null);
    }
    this.secondaryBannerData = {
      titleData: answer.home_secondary_banner_title?.[0] ?? null,
      bannerData: answer.home_secondary_banner ?? null,
    };
  }

  private async keepPopups(popups: Banner[]) {
    this.newestPopups = popups;
    const timed = await Promise.all((isHomeRevampOn() ? popups : popups.slice(0, 1)).map(withDuration));
    if (this.newestPopups === popups) this.popupBannerData = timed;
  }
}
