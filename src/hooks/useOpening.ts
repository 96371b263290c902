import { useEffect, useState } from 'react';
import { afterInteractions } from '@/platform/afterInteractions';
import { useStableCallback } from './useStableCallback';

/** Runs a page's first load after its opening transition. True until that has settled. */
export function useOpening(load: () => Promise<unknown>) {
  const [isOpening, setOpening] = useState(true);
  const open = useStableCallback(async () => {
    await load();
    setOpening(false);
  });
  useEffect(() => afterInteractions(() => void open()), [open]);
  return isOpening;
}
