import { ExpertUserBadge, VerifiedBuyerBadge } from '@/components';

interface ReviewerMarkProps {
  isExpert?: boolean;
  isBuyer?: boolean;
  size?: number;
}

/** What will vouch for the review. */
export function ReviewerMark({ isExpert, isBuyer, size }: ReviewerMarkProps) {
  if (isExpert) return <ExpertUserBadge />;
  return isBuyer ? <VerifiedBuyerBadge size={size} /> : null;
}
