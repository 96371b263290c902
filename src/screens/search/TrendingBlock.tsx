import { SearchPopular, SimpleTabBar, type SuggestionTaps } from '@/components';
import { t } from '@/i18n';
import type { TrendingSuggestions } from '@/types/search';

const PARTS = [
  { key: 'new_exclusive', title: 'NEW & EXCLUSIVE' },
  { key: 'trending', title: 'MOST TRENDING' },
] as const;

/** New and trending brands and products: as two tabs, or under a heading when only one part has content. */
export function TrendingBlock({
  suggestions,
  ...taps
}: SuggestionTaps & { suggestions: TrendingSuggestions | null }) {
  const [only, second] = PARTS.filter(
    ({ key }) => suggestions?.[key]?.brands?.length || suggestions?.[key]?.products?.length,
  );
  const part = (key: keyof TrendingSuggestions, heading = '') => (
    <SearchPopular
      key={key}
      brandHeading={heading}
      brands={suggestions?.[key]?.brands}
      products={suggestions?.[key]?.products}
      showNoProductFound={false}
      {...taps}
    />
  );

  if (second) return <SimpleTabBar tabs={PARTS} renderScene={part} />;
  return only ? part(only.key, t(only.title)) : null;
}
