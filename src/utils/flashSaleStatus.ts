import { hasDateTimePassed } from './dateUtils';

export type FlashSaleStatus = 'end' | 'live' | 'coming_soon';

interface Schedule {
  _id?: string;
  start_date?: string;
  end_date?: string;
  is_ended?: boolean;
  is_live?: boolean;
  is_coming_soon?: boolean;
}

export function flashSaleStatus(
  schedules: readonly Schedule[] | null | undefined,
  id: string | null | undefined,
): FlashSaleStatus {
  const schedule = schedules?.find(({ _id }) => _id === id);
  if (!schedule || schedule.is_ended || (schedule.end_date && hasDateTimePassed(schedule.end_date)))
    return 'end';
  if (schedule.is_live) return 'live';
  return schedule.is_coming_soon ? 'coming_soon' : 'end';
}

/** The slot has begun or ended since the back end told of it. */
export function isOutdated({ start_date, end_date, is_live, is_coming_soon }: Schedule) {
  const change = is_live ? end_date : is_coming_soon && start_date;
  return Boolean(change && hasDateTimePassed(change));
}

/** The remembered slot while it is still listed, else the running one, else the first that is coming or over. */
export const chosenSlot = <Slot extends Schedule>(slots: readonly Slot[], rememberedId: string | null) =>
  slots.find(({ _id }) => _id === rememberedId) ??
  slots.find(({ is_live }) => is_live) ??
  slots.find(({ is_coming_soon, is_ended }) => is_coming_soon || is_ended);

/** The home knows only its own choice, and shows some slot whenever there is one. */
export const homeSlot = <Slot extends Schedule>(slots: readonly Slot[], chosenId: string | undefined) =>
  slots.find(({ _id }) => _id === chosenId) ?? slots.find(({ is_live }) => is_live) ?? slots[0];
