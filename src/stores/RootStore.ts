import { AuthStore } from './auth/AuthStore';
import { CheckoutStore } from './checkout/CheckoutStore';
import { GlobalFilterStore } from './globalFilter/GlobalFilterStore';
import { ProfileStore } from './profile/ProfileStore';
import { ReviewStore } from './review/ReviewStore';
import { ShopStore } from './shop/ShopStore';
import { TrackingStore } from './tracking/TrackingStore';

/** Owns the app's stores for the whole run. They are built in this order and meet only through it. */
export class RootStore {
  readonly profileStore = new ProfileStore(this);
  readonly reviewStore = new ReviewStore();
  readonly authStore = new AuthStore(this);
  readonly shopStore = new ShopStore(this);
  readonly checkoutStore = new CheckoutStore(this);
  readonly trackingStore = new TrackingStore();
  readonly globalFilterStore = new GlobalFilterStore();

  constructor() {
    this.authStore.init();
  }

  /** Sign-out: no store keeps anything of the user who left. */
  resetUserData() {
    this.profileStore.logout();
    this.reviewStore.logout();
    this.authStore.resetUserData();
    this.shopStore.logout();
    this.checkoutStore.logout();
  }
}
