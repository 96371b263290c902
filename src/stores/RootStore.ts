import { AuthStore } from './auth/AuthStore';
import { CheckoutStore } from './checkout/CheckoutStore';
import { openTopics } from './core/openTopics';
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

const withTopics = (store: object) => [store, ...topicsOf(store)];

/** All that a sign-out leaves: what any user may see, and what belongs to the phone. */
export function sharedTopics(app: RootStore): object[] {
  const { newsfeedStore: newsfeed, profileStore: profile, reviewStore: review, shopStore: shop } = app;
  return [
    app.authStore,
    app.authStore.signOut,
    app.kivoTroviaStore,
    ...withTopics(app.availableStoreList),
    ...withTopics(app.globalFilterStore),
    ...withTopics(app.trackingStore),
    newsfeed.feed,
    newsfeed.shorts,
    profile.countries,
    profile.programme,
    profile.regions,
    profile.reviewFilterOptions,
    profile.storeDirectory,
    profile.tags,
    review.brandPage,
    review.brands,
    review.categories,
    review.category,
    review.categoryProducts,
    review.categoryRails,
    review.contents,
    review.counts,
    review.curated,
    review.expertDirectory,
    review.experts,
    review.productReviews,
    review.rails,
    review.recent,
    review.signals,
    shop,
    shop.banners,
    shop.bestSellers,
    shop.brand,
    shop.brandList,
    shop.campaign,
    shop.campaignTab,
    shop.category,
    shop.egift,
    shop.flashSale,
    shop.flashSalePage,
    shop.guestBag,
    shop.homeCampaign,
    shop.homeProducts,
    shop.localSearch,
    shop.newArrivals,
    shop.product,
    shop.productExtras,
    shop.productList,
    shop.productSearch,
    shop.promotions,
    shop.search,
    shop.searchFilters,
    shop.seeAll,
    shop.shelves,
    shop.storePage,
    shop.tags,
  ];
}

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

  /** Sign-out: whatever is not shared starts over, also in covered screens. */
  resetUserData() {
    this.startOver(sharedTopics(this));
    this.newsfeedStore.logout();
    this.reviewStore.logout();
    this.trackingStore.recommendations.logout(this.authStore.country);
    forgetViewer(this);
  }

  /** Each market has its own products, prices, orders and pages. Only who the user is stays, and what a guest chose. */
  leaveMarket() {
    const { authStore, profileStore, reviewStore, shopStore, trackingStore } = this;
    this.startOver([
      ...withTopics(authStore),
      ...withTopics(trackingStore),
      shopStore,
      profileStore.own,
      profileStore.countries,
      reviewStore.account,
      reviewStore.signals,
      shopStore.guestBag,
    ]);
    void shopStore.guestBag.leaveMarket();
  }

  private startOver(stays: object[]) {
    const topics = Object.values(this).flatMap(withTopics);
    // The lists on another user's page are topics of their own.
    const lists = openTopics(this.profileStore.otherProfile).flatMap(topicsOf);
    resetTopics(...[...topics, ...lists].filter((topic) => !stays.includes(topic)));
  }
}
