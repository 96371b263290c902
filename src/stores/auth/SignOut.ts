import { insiderLogout } from '@/analytics/insiderTracking/identity';
import { facebook } from '@/platform/facebook';
import { loadSessionRecord } from '@/platform/sessionRecord';
import { publicApiService } from '@/services/publicApi';
import { GENERIC_FAILURE } from '@/utils/failure';
import { showErrorToast } from '@/utils/toast';
import { makeTopic } from '../core/topic';
import type { RootStore } from '../RootStore';

export class SignOut {
  logoutInProgress = false;

  constructor(private readonly root: RootStore) {
    makeTopic(this);
  }

  /** The session ends on the phone at once, whatever the back end does. */
  async logout() {
    this.logoutInProgress = true;
    try {
      void publicApiService.doLogout(this.root.authStore.ssoToken);
      // That request takes its token from the stored session, which must not be overwritten before.
      await loadSessionRecord();
      insiderLogout();
      await this.endSession();
      facebook.logOut();
    } catch {
      showErrorToast(GENERIC_FAILURE);
    } finally {
      this.logoutInProgress = false;
    }
  }

  // One transaction, so that the loads a guest's screens start are not among those the reset drops.
  private endSession() {
    this.root.resetUserData();
    return this.root.authStore.changeSession({
      token: null,
      user: null,
      authenticated: false,
      ssoToken: null,
    });
  }
}
