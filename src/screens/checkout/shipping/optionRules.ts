import { t } from '@/i18n';
import type { ShippingOption } from '@/types/shipping';
import { capitalizeFirstLetterEachWord } from '@/utils/text';

const NO_PIN = 'Belum Pin Point';

export type OptionState = 'available' | 'refusesLines' | 'blocked' | 'closed' | 'needsPin';

/** The regular option ignores errors and opening hours. An empty error text blocks like any other. */
export function stateOf({
  type,
  shipping_err,
  is_active_in_time,
  unavailable_products,
}: ShippingOption): OptionState {
  if (unavailable_products?.length) return 'refusesLines';
  if (type === 'regular') return 'available';
  if (shipping_err === NO_PIN) return 'needsPin';
  if (typeof shipping_err === 'string') return 'blocked';
  return is_active_in_time === false ? 'closed' : 'available';
}

export function displayName(option: ShippingOption) {
  const { name = '', type } = option;
  const refusesLines = stateOf(option) === 'refusesLines';
  if (type === 'regular' && !refusesLines) return t('REGULAR_DELIVERY');
  const isSameDay =
    ['Express - On Delivery', 'express'].includes(name) || (name === 'Sameday - Ninja Van' && !refusesLines);
  return isSameDay ? 'Sameday Delivery' : (capitalizeFirstLetterEachWord(name) ?? '');
}

/** Among fresh options: the chosen one with its new fee, if it can still be used; with none chosen, the first. */
export function keptOption(options: ShippingOption[] | null, chosen?: ShippingOption) {
  const usable = options?.filter((option) => stateOf(option) === 'available');
  return chosen ? usable?.find(({ _id }) => _id === chosen._id) : usable?.[0];
}
