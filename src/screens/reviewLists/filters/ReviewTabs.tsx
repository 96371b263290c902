import { images, svgIcons } from '@/assets';
import { SimpleTabBar, type Tab } from '@/components';
import { type TextKey, t } from '@/i18n';
import { formatShortHandCount } from '@/utils/counts';
import type { ReviewTab } from './reviewChoices';

export interface TabCounts {
  // Null while it is not known.
  allCount: number | null;
  expertReviewCount: number | null;
  verifiedCount: number | null;
  withImageCount: number | null;
}

// The bar looks each title up once more. The blank that is left without a count keeps it from finding another text.
const titleOf = (key: TextKey, count: number | null) =>
  t(key)
    .replace('%s', count === null ? '' : `(${formatShortHandCount(count)})`)
    .toUpperCase();

export function ReviewTabs({ counts, onChange }: { counts: TabCounts; onChange: (tab: ReviewTab) => void }) {
  const tabs: Tab<ReviewTab>[] = [
    { key: 'all', title: titleOf('All %s', counts.allCount) },
    {
      key: 'expert',
      title: titleOf('Expert %s', counts.expertReviewCount),
      icon: svgIcons.EXPERT_REVIEW_FILTER_BADGE,
      activeIcon: svgIcons.EXPERT_REVIEW_FILTER_BADGE_ACTIVE,
    },
    {
      key: 'shopper',
      title: titleOf('Shopper %s', counts.verifiedCount),
      image: images.VERIFIED_BUYER_FILTER_BADGE,
      activeImage: images.VERIFIED_BUYER_FILTER_BADGE_ACTIVE,
    },
    { key: 'image', title: titleOf('With Image %s', counts.withImageCount) },
  ];
  return <SimpleTabBar tabs={tabs} useWidthRule={false} onTabChanged={onChange} />;
}
