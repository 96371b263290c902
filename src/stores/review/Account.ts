import { when } from 'mobx';
import { accountsService } from '@/services/accounts';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { BeautyTagGroup } from '@/types/beauty';
import type { UserAccount } from '@/types/profile';
import { union } from '@/utils/lists';

function tagNamesByGroup(groups: BeautyTagGroup[]) {
  const byGroup = new Map<string, string[]>();
  for (const { name, subtags = [] } of groups) {
    const key = name.replaceAll('-', '_');
    byGroup.set(
      key,
      union(
        byGroup.get(key) ?? [],
        subtags.map((tag) => tag.name),
      ),
    );
  }
  return Object.fromEntries(byGroup);
}

/** The signed-in user's account record: points, addresses, tier and beauty profile. */
export class Account {
  getUsersDataLoading = false;
  getUsersDataError: ApiFailure | null = null;
  getUsersAccountResponse: UserAccount | null = null;
  /** The user's record has arrived at least once. */
  getUsersAccountDone = false;
  /** The names of the user's beauty tags by group, such as "jenis_kulit". */
  getBeautyProfileResponse: Record<string, string[]> | null = null;

  constructor() {
    makeTopic(this);
  }

  get beautyTagNames() {
    return this.getBeautyProfileResponse && Object.values(this.getBeautyProfileResponse).flat();
  }

  /** Resolves to the record held afterwards, which is the earlier one when the request failed. */
  async getUsersAccounts() {
    await request(this, 'getUsersData', accountsService.getUser, {
      onSuccess: (account) => {
        this.getUsersAccountDone = true;
        this.getUsersAccountResponse = account;
        if (account?.beauty) this.getBeautyProfileResponse = tagNamesByGroup(account.beauty);
      },
    });
    // A newer load may have taken this one's place; its answer is the one to give.
    await when(() => !this.getUsersDataLoading);
    return this.getUsersAccountResponse;
  }
}
