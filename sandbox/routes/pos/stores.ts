import { groupBy } from '@/utils/lists';
import { isNear, storesAround, withDistance } from '../../data/nearbyStores';
import { storesOf } from '../../data/offlineStores';
import type { Call, Routes } from '../../kit/call';
import { matching, paged } from '../../kit/list';

const NEAREST_COUNT = 5;

// A scanned short id arrives as text.
const storesAskedFor = ({ market, filter }: Call) =>
  matching(storesOf(market), filter.id === undefined ? filter : { ...filter, id: Number(filter.id) });

export const routes: Routes = {
  'GET /stores': (call) => paged(storesAskedFor(call), call),

  'GET /stores/count': (call) => storesAskedFor(call).length,

  'GET /stores/me/nearest': (call) =>
    storesAround(call).filter(isNear).slice(0, NEAREST_COUNT).map(withDistance),

  'GET /stores/me': (call) =>
    [...groupBy(storesAround(call).map(withDistance), ({ city }) => city)].map(([city, stores]) => ({
      city,
      stores,
    })),
};
