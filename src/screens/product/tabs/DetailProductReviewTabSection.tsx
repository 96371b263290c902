import { useState } from 'react';
import { RatingTab, SimpleTabBar } from '@/components';
import { t } from '@/i18n';
import type { Product } from '@/types/product';
import { formatHtmlParagraphs } from '@/utils/html';
import { HtmlContentTab } from './HtmlContentTab';

const TABS = [
  { key: 'rating', title: 'Rating' },
  { key: 'description', title: 'Description' },
  { key: 'how_to_use', title: 'How To Use' },
  { key: 'ingredients', title: 'Ingredients' },
] as const;

type TabKey = (typeof TABS)[number]['key'];

interface TabSectionProps {
  data: Product;
  excludedKey?: TabKey[];
  onAddReview?: () => void;
}

export function DetailProductReviewTabSection({ data, excludedKey = [], onAddReview }: TabSectionProps) {
  const [expanded, setExpanded] = useState<Partial<Record<TabKey, boolean>>>({});
  const tabs = TABS.filter(({ key }) => !excludedKey.includes(key) && (key === 'rating' || data[key]));
  if (tabs.length === 0) return null;

  return (
    <SimpleTabBar
      tabs={tabs.map(({ key, title }) => ({ key, title: t(title).toUpperCase() }))}
      renderScene={(key) =>
        key === 'rating' ? (
          <RatingTab ratingData={data.review_stats} height={85} onAddReview={onAddReview} />
        ) : (
          <HtmlContentTab
            htmlContent={formatHtmlParagraphs(data[key])}
            isSeeMore={Boolean(expanded[key])}
            toggleSeeMore={() => setExpanded({ ...expanded, [key]: !expanded[key] })}
          />
        )
      }
    />
  );
}
