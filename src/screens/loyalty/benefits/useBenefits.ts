import { useStores } from '@/stores/useStores';

/** For an observer: the benefit vouchers of the user's tier and of the next. */
export function useBenefits() {
  const { own, programme } = useStores().profileStore;
  const { current, next } = own.getProfileResponse?.level ?? {};
  const banners = programme.getLustrelVoucherBannerResponse ?? [];
  const ofTier = (stage?: string) =>
    banners.filter(({ eligibility }) => stage && eligibility?.list?.includes(stage));

  return { current: ofTier(current?.stage), next: ofTier(next?.stage), nextTier: next?.stage };
}
