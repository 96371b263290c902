import { AuthStore } from './auth/AuthStore';

/** Owns the app's stores for the whole run. They are built in this order and meet only through it. */
export class RootStore {
  readonly authStore = new AuthStore(this);

  constructor() {
    this.authStore.init();
  }

  /** Sign-out: no store keeps anything of the user who left. */
  resetUserData() {
    this.authStore.resetUserData();
  }
}
