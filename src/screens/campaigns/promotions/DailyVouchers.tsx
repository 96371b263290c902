import { SimpleTabBar } from '@/components';
import { t } from '@/i18n';
import type { PromotionGroups } from '@/types/banner';
import { SectionHeading } from './SectionHeading';
import { ThumbnailRail } from './ThumbnailRail';

const TABS = [
  { key: 'tavrine', title: 'TAVRINE VOUCHERS' },
  { key: 'other', title: 'OTHERS' },
] as const;

/** The shop's own vouchers, with the others under a second tab. Without its own, nothing. */
export function DailyVouchers({ groups, compact }: { groups: PromotionGroups | null; compact?: boolean }) {
  const lists = {
    tavrine: groups?.tavrine_voucher_promotion ?? [],
    other: groups?.other_voucher_promotion ?? [],
  };
  if (lists.tavrine.length === 0) return null;

  const hasTabs = lists.other.length > 0;
  const rail = (key: keyof typeof lists) => (
    <ThumbnailRail key={key} promotions={lists[key]} compact={compact} />
  );
  return (
    <>
      <SectionHeading text={t('ENJOY_DAILY_PROMOTION_TITLE')} below={hasTabs ? 8 : 0} />
      {hasTabs ? <SimpleTabBar tabs={TABS} renderScene={rail} /> : rail('tavrine')}
    </>
  );
}
