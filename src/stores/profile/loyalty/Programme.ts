import { publicApiService } from '@/services/publicApi';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { BenefitVoucherBanner, FaqEntry, TermsEntry, TierBenefit } from '@/types/loyalty';
import { isVietnam } from '@/utils/session';

const marketTexts = () => ({
  filter: { is_deleted: false, source: isVietnam() ? 'tavrine_vn' : 'tavrine' },
  sort: 'position',
});

/** What the tier programme tells every member of a market. */
export class Programme {
  getfrequentlyAskedQuestionsLoading = false;
  frequentlyAskedQuestionsResponse: FaqEntry[] | null = null;
  getTermAndConditionsLoading = false;
  termAndConditionsResponse: TermsEntry[] | null = null;
  getLustrelBenefitLoading = false;
  getLustrelBenefitResponse: TierBenefit[] | null = null;
  getLustrelVoucherBannerLoading = false;
  getLustrelVoucherBannerResponse: BenefitVoucherBanner[] | null = null;

  constructor() {
    makeTopic(this);
  }

  frequentlyAskedQuestions() {
    const texts = marketTexts();
    return request(
      this,
      { loading: 'getfrequentlyAskedQuestionsLoading', response: 'frequentlyAskedQuestionsResponse' },
      () => publicApiService.getfrequentlyAskedQuestions(texts),
      { about: texts },
    );
  }

  getTermAndConditions() {
    const texts = marketTexts();
    return request(
      this,
      { loading: 'getTermAndConditionsLoading', response: 'termAndConditionsResponse' },
      () => publicApiService.getTermAndConditions(texts),
      { about: texts },
    );
  }

  getLustrelBenefit() {
    const query = isVietnam()
      ? { filter: { reward_name: 'new_user_level_vn' } }
      : { reward_name: 'new_user_level' };
    return request(this, 'getLustrelBenefit', () => publicApiService.getLustrelBenefit(query));
  }

  getLustrelVoucherBanner() {
    const filter = { location: { $in: ['kivo-lustrel-benefit-voucher'] } };
    return request(
      this,
      'getLustrelVoucherBanner',
      () => publicApiService.getLustrelVoucherBanner({ filter }),
      { about: marketTexts() },
    );
  }
}
