import { useEffect, useState } from 'react';
import { afterInteractions } from '@/platform/afterInteractions';

const LONGEST_MS = 500;

/** True until the page has its first content, but no longer than a moment after its transition. */
export function useOpeningUntil(hasContent: boolean) {
  const [isOpening, setOpening] = useState(true);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const cancel = afterInteractions(() => {
      timer = setTimeout(() => setOpening(false), LONGEST_MS);
    });
    return () => {
      cancel();
      clearTimeout(timer);
    };
  }, []);
  if (isOpening && hasContent) setOpening(false);
  return isOpening && !hasContent;
}
