import { PointsIcon } from '@/components';
import { formatPriceCurrency } from '@/utils/price';

/** Money, points or both, as a run of text. */
export const Price = ({ amount, points }: { amount?: number; points?: number }) => (
  <>
    {[amount === undefined ? '' : formatPriceCurrency(amount), points].filter(Boolean).join(' + ')}
    {points ? (
      <>
        {' '}
        <PointsIcon />
      </>
    ) : null}
  </>
);
