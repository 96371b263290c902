import { comparer, type IEqualsComparer } from 'mobx';
import { useState } from 'react';

/**
 * `value`, or the earlier one while that holds the same: an effect then runs only for another query, not at each render.
 * A query that holds the present time is another one each time: take `useMemo` for it.
 */
export function useSame<Value>(value: Value, isSame: IEqualsComparer<Value> = comparer.structural) {
  const [held, setHeld] = useState({ value });
  if (isSame(held.value, value)) return held.value;
  setHeld({ value });
  return value;
}
