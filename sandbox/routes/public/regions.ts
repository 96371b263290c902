/*
 * Serves the country, province, city and district lists. Each route hands its rows to regionList,
 * which folds the permitted query values into the filter and leaves the rest to list, sorted by
 * name.
 */
import { countries } from '../../data/countries';
import { CITIES, DISTRICTS, PROVINCES } from '../../data/regions';
import type { Call, Routes } from '../../kit/call';
import { list } from '../../kit/list';

/** These lists take some of their conditions as plain query values. */
function regionList(rows: readonly object[], call: Call, ...conditions: string[]) {
  // A plain value replaces a filter entry of the same name, because it is spread last. On /cities,
  // "?province_id=7" adds { province_id: '7' }, while other plain names are dropped.
  const plain = Object.entries(call.query).filter(([name]) => conditions.includes(name));
  return list(rows, call, { filter: { ...call.filter, ...Object.fromEntries(plain) }, sort: 'name' });
}

export const routes: Routes = {
  'GET /countries': (call) => regionList(countries(), call, 'name', 'phone_code'),
  'GET /provinces': (call) => regionList(PROVINCES, call),
  'GET /cities': (call) => regionList(CITIES, call, 'province_id'),
  'GET /districts': (call) => regionList(DISTRICTS, call, 'city_id'),
};
