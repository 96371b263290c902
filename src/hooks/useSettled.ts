import { useEffect, useState } from 'react';

/** True once `value` has stayed the same for `ms`; false at first. */
export function useSettled(value: unknown, ms: number) {
  const [settled, setSettled] = useState<{ value: unknown }>();
  useEffect(() => {
    setSettled(undefined);
    const timer = setTimeout(() => setSettled({ value }), ms);
    return () => clearTimeout(timer);
  }, [value, ms]);
  return settled !== undefined && settled.value === value;
}
