import { t } from '@/i18n';
import { LIST_RATING } from '@/utils/reviewFilters';
import { Pill, PillRow } from '../../Pill/Pill';
import { RatingStar } from '../../RatingStar/RatingStar';
import { FilterSection } from './FilterSection';

interface FilterRatingSectionProps {
  rating?: number | null;
  /** Zero when the chosen rating is pressed again. */
  onChange: (rating: number) => void;
}

export const FilterRatingSection = ({ rating, onChange }: FilterRatingSectionProps) => (
  <FilterSection title={t('Rating')}>
    <PillRow wrap>
      {LIST_RATING.map((stars) => (
        <Pill
          key={stars}
          accessibilityLabel={`${t('Rating')} ${stars}`}
          selected={stars === rating}
          before={
            <RatingStar
              type="countStar"
              rating={stars}
              starWidth={13}
              starHeight={13}
              selected={stars === rating}
            />
          }
          onPress={() => onChange(stars === rating ? 0 : stars)}
        />
      ))}
    </PillRow>
  </FilterSection>
);
