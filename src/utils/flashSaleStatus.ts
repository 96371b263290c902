import { hasDateTimePassed } from './dateUtils';

export type FlashSaleStatus = 'end' | 'live' | 'coming_soon';

interface Schedule {
  _id?: string;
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
