import { idOf } from '../../kit/random';
import { table } from '../../kit/state';
import { ACCOUNTS } from '../accounts';
import { KNOWN } from './knownProducts';

const WITH_HISTORY = [ACCOUNTS.sari, ACCOUNTS.linh];

const VIEWED = [
  KNOWN.egift,
  KNOWN.soldOut,
  KNOWN.bundle,
  KNOWN.dangerous,
  KNOWN.buyOneGetOne,
  KNOWN.lowStock,
  KNOWN.sizes,
  KNOWN.discountedByAmount,
  KNOWN.cleanser,
  KNOWN.shadesAndSizes,
  KNOWN.shades,
  KNOWN.discounted,
];

/** Oldest first, like the searches below. */
export const productViews = table(() =>
  WITH_HISTORY.flatMap(({ _id }) =>
    VIEWED.map((productId): { memberId: string; productId: number } => ({ memberId: _id, productId })),
  ),
);

export const pastSearches = table(() =>
  WITH_HISTORY.flatMap(({ _id }) =>
    ['face mist', 'lumivra', 'lip tint'].map((keyword) => ({
      _id: idOf(`search ${_id} ${keyword}`),
      memberId: _id,
      keyword,
    })),
  ),
);

export const TRENDING_KEYWORDS = ['sunscreen', 'serum', 'lipstick', 'cushion', 'body lotion', 'toner'];
