import { publicApiService } from '@/services/publicApi';
import { attempt, request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { BenefitVoucher, TierChangeNotice, TierRules } from '@/types/loyalty';

/** The signed-in user's place in the tier programme. */
export class MemberTier {
  getLustrelRulesLoading = false;
  getLustrelRulesResponse: TierRules | null = null;
  getLustrelRulesError: ApiFailure | null = null;
  loadingUserLevelResponse = false;
  getUserRewardLevelResponse: TierChangeNotice[] | null = null;
  isGetVoucherResponseLoading = false;
  voucherResponseData: BenefitVoucher | null = null;

  constructor() {
    makeTopic(this);
  }

  getLustrelRules() {
    return request(this, 'getLustrelRules', () =>
      publicApiService.getLustrelRules({ reward_name: 'new_user_level' }),
    );
  }

  getUserRewardLevel() {
    return request(
      this,
      { loading: 'loadingUserLevelResponse', response: 'getUserRewardLevelResponse' },
      publicApiService.getUserRewardLevel,
    );
  }

  resetUserRewardLevel() {
    this.getUserRewardLevelResponse = null;
  }

  rewardPopupSeen(userId: string, rewardId: string) {
    return attempt(() => publicApiService.rewardPopupSeen(userId, rewardId));
  }

  /** Fulfilled with null when the user has no such voucher. */
  getBenefitVoucherData(code: string) {
    this.voucherResponseData = null;
    return request(
      this,
      { loading: 'isGetVoucherResponseLoading', response: 'voucherResponseData' },
      () => publicApiService.getBenefitVoucherData(code),
      { select: (vouchers: BenefitVoucher[]) => vouchers?.[0] ?? null },
    );
  }
}
