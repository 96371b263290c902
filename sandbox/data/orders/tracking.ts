import type { CourierTracking } from '@/types/orderRequests';
import { origin } from '../../kit/origin';
import type { Market } from '../accounts';
import type { MemberOrder } from './buildOrder';

const STEPS: Record<Market, string[]> = {
  id: [
    'Paket telah diambil kurir',
    'Paket tiba di pusat sortir',
    'Paket sedang diantar ke alamat tujuan',
    'Paket telah diterima',
  ],
  vn: [
    'Đơn vị vận chuyển đã lấy hàng',
    'Hàng đã đến kho phân loại',
    'Đang giao hàng',
    'Giao hàng thành công',
  ],
};

/** The courier's reports, the current one first. */
export function trackingOf({
  _id,
  market,
  shipping,
  shipped_at,
  kivo_state,
}: MemberOrder): CourierTracking[] {
  if (!shipped_at) return [];
  const isDelivered = kivo_state === 'Delivered';
  const after = (step: number) => new Date(Date.parse(shipped_at) + step * 15 * 60_000).toISOString();

  if (shipping?.delivery_type?.endsWith('_grab')) {
    const date = after(isDelivered ? 3 : 2);
    return [
      {
        status: isDelivered ? 'COMPLETED' : 'IN_DELIVERY',
        date,
        original_date: date,
        trackingURL: `${origin()}/web/shop/tracking/${_id}`,
        courier: { name: 'Budi Santoso' },
        timeline: {
          create: after(0),
          pickup: after(1),
          dropoff: after(2),
          completed: isDelivered ? date : undefined,
        },
      },
    ];
  }

  return STEPS[market]
    .slice(0, isDelivered ? undefined : -1)
    .map((status, step) => ({ status, date: after(step), original_date: after(step), trackingURL: null }))
    .reverse();
}
