import type { ProductReview } from '@/types/review';
import type { ShareApp } from '@/utils/share';
import { authorOf } from '../reviewRecord';
import { ExpertPoster } from './ExpertPoster';
import { ShopperPoster } from './ShopperPoster';

/** The poster of a review. It is only ever drawn to be captured. */
export function ReviewShare({ data, shareType }: { data: ProductReview; shareType?: ShareApp }) {
  if (!authorOf(data)?.is_expert_reviewer) return <ShopperPoster data={data} />;
  return <ExpertPoster data={data} form={shareType === 'whatsapp' ? 'whatsapp' : 'standard'} />;
}
