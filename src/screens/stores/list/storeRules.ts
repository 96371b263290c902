import type { Coordinates, NearMeGroup, OfflineStore } from '@/types/offlineStore';
import { getDistanceFromLatLonInKm } from '@/utils/distance';
import { groupStoresByCity } from '@/utils/lists';

const cityOf = ({ city }: OfflineStore) => (typeof city === 'string' ? { id: city, name: city } : city);

export const anyContains = (texts: (string | undefined)[], keyword: string) =>
  texts.some((text) => (text ?? '').toLowerCase().includes(keyword.toLowerCase()));

export const addressLine = ({ address }: OfflineStore) => address?.replace('\n', ' ');

export function coordinatesOf({ information }: OfflineStore): Coordinates | undefined {
  const { latitude, longitude } = information ?? {};
  return latitude && longitude ? { latitude: Number(latitude), longitude: Number(longitude) } : undefined;
}

function withDistance(store: OfflineStore, from: Coordinates): OfflineStore {
  const to = coordinatesOf(store);
  return {
    ...store,
    distance: to && getDistanceFromLatLonInKm(from.latitude, from.longitude, to.latitude, to.longitude),
  };
}

const reach = ({ distance }: OfflineStore) => distance ?? Number.MAX_VALUE;

/** The list of all stores by city; with a position, nearest first and those without coordinates last. */
export function directoryGroups(all: OfflineStore[], keyword: string, position?: Coordinates): NearMeGroup[] {
  const found = all.filter((store) => {
    const texts = [store.name, cityOf(store)?.name, store.address];
    return !keyword || (texts.every(Boolean) && anyContains(texts, keyword));
  });
  const ordered = position
    ? found.map((store) => withDistance(store, position)).sort((a, b) => reach(a) - reach(b))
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
