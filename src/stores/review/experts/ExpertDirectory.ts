import { t } from '@/i18n';
import { publicApiService } from '@/services/publicApi';
import { Pager } from '@/stores/core/Pager';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure, Filter } from '@/types/api';
import type { ExpertRole, ExpertUser } from '@/types/communityUser';

export class ExpertDirectory {
  getMeetOurExpertRolesLoading = false;
  /** The entry "all" comes first. */
  getMeetOurExpertRolesResponse: ExpertRole[] | null = null;
  getMeetOurExpertRolesError: ApiFailure | null = null;

  readonly pager = new Pager<ExpertUser, { filter?: Filter }>({
    fetchPage: ({ filter }, page) =>
      publicApiService.getMeetOurExpertUsers(filter ? { ...page, filter } : page),
    count: ({ filter }, page) =>
      publicApiService.getMeetOurExpertUsersCount(filter ? { ...page, filter } : page),
    limit: 15,
  });

  constructor() {
    makeTopic(this);
  }

  get getMeetOurExpertUsersResponse() {
    return this.pager.loadedItems;
  }

  get getMeetOurExpertUsersCount() {
    return this.pager.total ?? 0;
  }

  getMeetOurExpertRoles() {
    return request(this, 'getMeetOurExpertRoles', publicApiService.getMeetOurExpertRoles, {
      select: (roles: ExpertRole[]) => [{ name: t('ALL'), slug: 'all', image: '' }, ...(roles ?? [])],
    });
  }

  getMeetOurExpertUsers(query: { filter?: Filter } = {}) {
    return this.pager.load(query);
  }
}
