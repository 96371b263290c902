import { useState } from 'react';
import type { ShippingOption } from '@/types/shipping';
import { keptOption } from './optionRules';

/** The chosen delivery option. It follows each new list within the same render, so no stale fee ever shows. */
export function useDeliveryChoice(options: ShippingOption[] | null) {
  const [option, choose] = useState(() => keptOption(options));
  const [lastOptions, setLastOptions] = useState(options);
  if (options !== lastOptions) {
    setLastOptions(options);
    choose(keptOption(options, option));
  }

  return { option, choose, startOver: () => choose(keptOption(options)) };
}
