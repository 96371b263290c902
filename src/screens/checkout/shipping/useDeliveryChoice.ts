import { useState } from 'react';
import type { ShippingOption } from '@/types/shipping';
import { keptOption } from './optionRules';

/**
 * The chosen delivery option. It follows each new list within the same render, so no stale fee ever shows.
 * Without a list nothing is chosen, but the next one brings the choice back.
 */
export function useDeliveryChoice(options: ShippingOption[] | null) {
  const [option, choose] = useState(() => keptOption(options));
  const [lastOptions, setLastOptions] = useState(options);
  const [outdated, setOutdated] = useState<ShippingOption[] | null>(null);
  if (options !== lastOptions) {
    setLastOptions(options);
    if (options) choose(keptOption(options, option));
  }

  return {
    option: options && options !== outdated ? option : undefined,
    choose,
    startOver: () => choose(keptOption(options)),
    /** The fees on offer no longer hold: the choice counts again once the next list has priced it. */
    awaitFees: () => setOutdated(options),
    keepFees: () => setOutdated(null),
  };
}
