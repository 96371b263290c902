import { useState } from 'react';
import type { MapRegion } from '@/types/device';

export function useFirstRegion(region: MapRegion | null) {
  const [first, setFirst] = useState(region);
  if (!first && region) setFirst(region);
  return first;
}
