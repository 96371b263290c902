import type { OrderStateChange } from '@/types/order';
import type { CourierTracking } from '@/types/orderRequests';

export const isInstantCourier = (deliveryType?: string) =>
  deliveryType === 'instant_grab' || deliveryType === 'express_grab';

/** The first time the order reached a processing state. */
export const changeTo = (name: string, history: OrderStateChange[] | undefined) =>
  history?.find(({ to_status }) => to_status?.name === name);

/** An instant courier reports one entry that holds all its times; this unfolds it into steps, newest first. */
export function instantTimeline(
  [report]: CourierTracking[],
  history?: OrderStateChange[],
): CourierTracking[] {
  if (!report) return [];

  const { create, pickup, dropoff, completed } = report.timeline ?? {};
  const isAt = (...states: string[]) => states.includes(report.status ?? '');
  const step = (
    status: string,
    date: string | undefined,
    { isCurrent = false, ...more }: CourierTracking & { isCurrent?: boolean } = {},
  ) =>
    date || isCurrent
      ? [
          {
            status,
            original_date: date || report.original_date,
            trackingURL: report.trackingURL ?? null,
            ...more,
          },
        ]
      : [];

  return [
    ...step('COMPLETED', completed),
    ...step('IN_DELIVERY', dropoff, { isCurrent: isAt('IN_DELIVERY'), driver_name: report.courier?.name }),
    ...step('PICKING_UP', pickup, { isCurrent: isAt('PICKING_UP', 'PENDING_DROP_OFF') }),
    ...step('PENDING_PICKUP', create),
    ...step(
      'Pesanan sedang diproses. Mencari driver',
      changeTo('Delivery Slip Printed', history)?.created_at,
    ),
    ...step(
      'Diterima di Sales Counter Orvanta Indonesia, PT',
      changeTo('Payment accepted', history)?.created_at,
    ),
  ];
}
