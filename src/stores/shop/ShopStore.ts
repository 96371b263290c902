import { publicApiService } from '@/services/publicApi';
import type { ListQuery } from '@/types/api';
import type { AppVersion } from '@/types/appVersion';
import { request } from '../core/request';
import { makeTopic, resetTopics } from '../core/topic';
import type { RootStore } from '../RootStore';
import { BagOffers } from './product/BagOffers';

/** The data behind every shop screen, a topic for each theme. */
export class ShopStore {
  readonly bagOffers = new BagOffers();

  /** By screen key. While "flash-sale" is true, that block reloads without a spinner. */
  focusedList: Partial<Record<string, boolean>> = {};
  requiredAppVersionResponse: AppVersion[] | null = null;
  /** Changes each time the open web view is to reload. */
  refreshWebview: number | null = null;
  /** The page from which the user opened the search. */
  sourceRoute: string | null = null;

  constructor(readonly root: RootStore) {
    makeTopic(this);
  }

  logout() {
    resetTopics(this.bagOffers);
  }

  setFocused(key: string, value: boolean) {
    if (this.focusedList[key] !== value) this.focusedList = { ...this.focusedList, [key]: value };
  }

  checkFocused(key: string) {
    return this.focusedList[key];
  }

  getAppRequiredVersion(query: ListQuery, platform: string) {
    return request(this, { response: 'requiredAppVersionResponse' }, () =>
      publicApiService.getAppRequiredVersion(query, platform),
    );
  }

  triggerRefreshWebview() {
    this.refreshWebview = (this.refreshWebview ?? 0) + 1;
  }

  updateSourceRoute(page: string) {
    this.sourceRoute = page;
  }

  resetSourceRoute() {
    this.sourceRoute = null;
  }
}
