import {
  API_BANNER_KIVO,
  API_KIVO_PUBLIC,
  API_USER_KIVO,
  API_USER_ME_TRANSACTIONS,
  PORT_ME_USER_CART,
} from '@/config/endpoints';
import { repeatablePost } from '@/services/http/make';
import { read } from '@/services/http/read';
import type { ListQuery } from '@/types/api';
import type {
  BenefitVoucher,
  BenefitVoucherBanner,
  FaqEntry,
  PointTransaction,
  RewardQuery,
  TermsEntry,
  TierBenefit,
  TierChangeNotice,
  TierRules,
} from '@/types/loyalty';
import { path } from '@/utils/address';

export const loyalty = {
  getfrequentlyAskedQuestions: (params: ListQuery) =>
    read<FaqEntry[]>(`${API_KIVO_PUBLIC}/feature-config/faq`, params),

  getTermAndConditions: (params: ListQuery) =>
    read<TermsEntry[]>(`${API_KIVO_PUBLIC}/feature-config/tnc`, params),

  getLustrelBenefit: (params: RewardQuery) => read<TierBenefit[]>(`${API_KIVO_PUBLIC}/rewards`, params),

  getLustrelRules: (params: RewardQuery) => read<TierRules>(`${API_USER_KIVO}/rewards`, params),

  getLustrelVoucherBanner: (params: ListQuery) => read<BenefitVoucherBanner[]>(API_BANNER_KIVO, params),

  getBenefitVoucherData: (code: string) =>
    read<BenefitVoucher[]>(path`${PORT_ME_USER_CART}/vouchers/${code}`),

  fetchKivoPointsHistory: (params: ListQuery) => read<PointTransaction[]>(API_USER_ME_TRANSACTIONS, params),

  getUserRewardLevel: () => read<TierChangeNotice[]>(`${API_USER_KIVO}/me/rewards/level`),

  rewardPopupSeen: (userId: string, rewardId: string) =>
    repeatablePost(path`${API_USER_KIVO}/${userId}/rewards/${rewardId}/popup`),
};
