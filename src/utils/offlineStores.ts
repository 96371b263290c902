import type { Coordinates, OfflineStore } from '@/types/offlineStore';
import { getDistanceFromLatLonInKm } from './distance';

/** Some answers give the city as a record, others as its bare name. */
export const cityOf = ({ city }: OfflineStore) =>
  typeof city === 'string' ? { id: city, name: city } : city;

export const addressLine = ({ address }: OfflineStore) => address?.replace('\n', ' ');

export function coordinatesOf({ information }: OfflineStore): Coordinates | undefined {
  const { latitude, longitude } = information ?? {};
  return latitude && longitude ? { latitude: Number(latitude), longitude: Number(longitude) } : undefined;
}

/** In kilometres; undefined for a store without coordinates. */
export function distanceTo(store: OfflineStore, from: Coordinates) {
  const to = coordinatesOf(store);
  return to && getDistanceFromLatLonInKm(from.latitude, from.longitude, to.latitude, to.longitude);
}
