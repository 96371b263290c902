import { makeTopic } from '@/stores/core/topic';

/** What one screen tells another through the store. */
export class Signals {
  /** A review was published, or a guest has signed in: an open product page reloads when it is next focused. */
  shouldRefetch = false;
  /** How often it was raised. */
  refetches = 0;
  /** The invitation to fill the beauty profile has not been closed in this run. */
  bannerUpdateBeautyProfile = true;

  constructor() {
    makeTopic(this);
  }

  setShouldRefetch(should: boolean) {
    this.shouldRefetch = should;
    if (should) this.refetches += 1;
  }

  setBannerUpdateBeautyProfile(show: boolean) {
    this.bannerUpdateBeautyProfile = show;
  }
}
