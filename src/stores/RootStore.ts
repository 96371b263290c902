import { AuthStore } from './auth/AuthStore';
import { ShopStore } from './shop/ShopStore';

/** Owns the app's stores for the whole run. They are built in this order and meet only through it. */
export class RootStore {
  readonly authStore = new AuthStore(this);
  readonly shopStore = new ShopStore(this);

  constructor() {
    this.authStore.init();
  }

  /** Sign-out: no store keeps anything of the user who left. */
  resetUserData() {
    this.authStore.resetUserData();
    this.shopStore.logout();
  }
}
