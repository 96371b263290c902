import { useEffect } from 'react';
import { openProvider } from '@/components/payment/providerLink';
import type { PanelProps } from './types';

/** Opens the provider as soon as `isPayable` holds, and returns what opens it again. */
export function useProviderLink(
  { link, claimOpening }: PanelProps,
  isPayable: boolean,
  { askFirst = true } = {},
) {
  useEffect(() => {
    if (isPayable && link && claimOpening()) void openProvider(link, { askFirst });
  }, [isPayable, link, claimOpening, askFirst]);

  return () => void openProvider(link, { askFirst });
}
