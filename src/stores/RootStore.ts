import { AuthStore } from './auth/AuthStore';
import { CheckoutStore } from './checkout/CheckoutStore';
import { resetTopics, topicsOf } from './core/topic';
import { forgetViewer } from './core/viewerMarks';
import { GlobalFilterStore } from './globalFilter/GlobalFilterStore';
import { NewsfeedStore } from './newsfeed/NewsfeedStore';
import { NotificationStore } from './notification/NotificationStore';
import { AvailableStoreListStore } from './offlineStores/AvailableStoreListStore';
import { ProfileStore } from './profile/ProfileStore';
import { ReviewStore } from './review/ReviewStore';
import { ShopStore } from './shop/ShopStore';
import { TrackingStore } from './tracking/TrackingStore';
import { KivoTroviaStore } from './trovia/KivoTroviaStore';

/** Owns the app's stores for the whole run. They are built in this order and meet only through it. */
export class RootStore {
  readonly profileStore = new ProfileStore(this);
  readonly newsfeedStore = new NewsfeedStore(this);
  readonly reviewStore = new ReviewStore(this);
  readonly authStore = new AuthStore(this);
  readonly shopStore = new ShopStore(this);
  readonly availableStoreList = new AvailableStoreListStore();
  readonly checkoutStore = new CheckoutStore(this);
  readonly NotificationStore = new NotificationStore();
  readonly trackingStore = new TrackingStore();
  readonly kivoTroviaStore = new KivoTroviaStore(this);
  readonly globalFilterStore = new GlobalFilterStore();

  constructor() {
    this.authStore.init();
  }

  /** Sign-out: no store keeps anything of the user who left. */
  resetUserData() {
    this.profileStore.logout();
    this.newsfeedStore.logout();
    this.reviewStore.logout();
    this.authStore.resetUserData();
    this.shopStore.logout();
    this.checkoutStore.logout();
    this.NotificationStore.logout();
    this.kivoTroviaStore.logout();
    this.trackingStore.recommendations.logout(this.authStore.country);
    forgetViewer(this);
  }

  /** Each market has its own products, prices, orders and pages. Only who the user is stays, and what a guest chose. */
  leaveMarket() {
    const { profileStore, reviewStore, shopStore } = this;
    const stays = new Set<object>([
      shopStore,
      profileStore.own,
      profileStore.countries,
      reviewStore.account,
      reviewStore.signals,
      shopStore.guestBag,
    ]);
    const stores = Object.values(this).filter(
      (store) => store !== this.authStore && store !== this.trackingStore,
    );
    const topics = stores.flatMap((store) => [store, ...topicsOf(store)]);
    resetTopics(...topics.filter((topic) => !stays.has(topic)));
    void shopStore.guestBag.leaveMarket();
  }
}
