import { CustomSpacing } from '@/theme';
import type { ProductReview } from '@/types/review';
import { textLengthFormater } from '@/utils/text';
import { VStack } from '../../Stack/Stack';
import { ScoreLine } from '../parts/ScoreLine';
import { authorOf, type ReviewCardSource, type ReviewCardType } from '../reviewRecord';

interface SimpleHeaderSectionProps {
  data: ProductReview;
  type?: ReviewCardType;
  source?: ReviewCardSource;
}

export function SimpleHeaderSection({ data, type, source }: SimpleHeaderSectionProps) {
  const name = authorOf(data)?.name;
  return (
    <VStack horizontal={CustomSpacing(16)}>
      <ScoreLine
        rating={data.average_rating}
        isExpert={type === 'expertReview'}
        isVerified={data.is_verified_purchase}
        name={source === 'MostRelevantReviews' ? textLengthFormater(name, 20) : name}
      />
    </VStack>
  );
}
