import { useEffect, useEffectEvent, useState } from 'react';
import { afterInteractions } from '@/platform/afterInteractions';

/** Runs a page's first load after its opening transition. True until that has settled. */
export function useOpening(load: () => Promise<unknown>) {
  const [isOpening, setOpening] = useState(true);
  const open = useEffectEvent(async () => {
    await load();
    setOpening(false);
  });
  useEffect(() => afterInteractions(() => void open()), []);
  return isOpening;
}
