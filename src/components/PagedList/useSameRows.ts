import { comparer } from 'mobx';
import { useState } from 'react';

/** The same array for as long as its rows are the same: a list takes another array for other rows, with a new end. */
export function useSameRows<Row>(rows: readonly Row[]) {
  const [held, setHeld] = useState(rows);
  if (comparer.shallow(held, rows)) return held;
  setHeld(rows);
  return rows;
}
