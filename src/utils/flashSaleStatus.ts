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

const isOver = ({ is_ended, end_date }: Schedule) =>
  Boolean(is_ended || (end_date && hasDateTimePassed(end_date)));

export function flashSaleStatus(
  schedules: readonly Schedule[] | null | undefined,
  id: string | null | undefined,
): FlashSaleStatus {
  const schedule = schedules?.find(({ _id }) => _id === id);
  if (!schedule || isOver(schedule)) return 'end';
  if (schedule.is_live) return 'live';
  return schedule.is_coming_soon ? 'coming_soon' : 'end';
}

/** The slot has begun or ended since the back end told of it. */
export function isOutdated({ start_date, end_date, is_live, is_coming_soon }: Schedule) {
  const change = is_live ? end_date : is_coming_soon && start_date;
  return Boolean(change && hasDateTimePassed(change));
}

/** What was picked is held as it was then: a slot that has ended since gives way to the running one. */
const pickedSlot = <Slot extends Schedule>(slots: readonly Slot[], picked: Schedule | null | undefined) =>
  picked && slots.find((slot) => slot._id === picked._id && (picked.is_ended || !isOver(slot)));

/** The picked slot, else the running one, else the first that is coming or over. */
export const chosenSlot = <Slot extends Schedule>(slots: readonly Slot[], picked: Schedule | null) =>
  pickedSlot(slots, picked) ??
  slots.find(({ is_live }) => is_live) ??
  slots.find(({ is_coming_soon, is_ended }) => is_coming_soon || is_ended);

/** The home knows only its own choice, and shows some slot whenever there is one. */
export const homeSlot = <Slot extends Schedule>(slots: readonly Slot[], picked: Schedule | undefined) =>
  pickedSlot(slots, picked) ?? slots.find(({ is_live }) => is_live) ?? slots[0];
