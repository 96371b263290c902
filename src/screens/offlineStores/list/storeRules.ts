import type { Coordinates, NearMeGroup, OfflineStore } from '@/types/offlineStore';
import { groupStoresByCity } from '@/utils/lists';
import { cityOf, distanceTo } from '@/utils/offlineStores';

export const anyContains = (texts: (string | undefined)[], keyword: string) =>
  texts.some((text) => (text ?? '').toLowerCase().includes(keyword.toLowerCase()));

const reach = ({ distance }: OfflineStore) => distance ?? Number.MAX_VALUE;

/** The list of all stores by city; with a position, nearest first and those without coordinates last. */
export function directoryGroups(all: OfflineStore[], keyword: string, position?: Coordinates): NearMeGroup[] {
  const found = all.filter((store) => {
    const texts = [store.name, cityOf(store)?.name, store.address];
    return !keyword || (texts.every(Boolean) && anyContains(texts, keyword));
  });
  const ordered = position
    ? found
        .map((store) => ({ ...store, distance: distanceTo(store, position) }))
        .sort((a, b) => reach(a) - reach(b))
    : found;
  return groupStoresByCity(ordered.map((store) => ({ ...store, city: cityOf(store) }))).map(
    ({ city = '', stores }) => ({ city, stores }),
  );
}

export const matchingGroups = (groups: NearMeGroup[], keyword: string) =>
  groups
    .map(({ city, stores }) => ({
      city,
      stores: stores.filter((store) =>
        anyContains([store.name, cityOf(store)?.name, store.alias, store.address], keyword),
      ),
    }))
    .filter(({ stores }) => stores.length > 0);
