import { getDistanceFromLatLonInKm } from '@/utils/distance';
import type { Call } from '../kit/call';
import { storesOf } from './offlineStores';

/** The market's stores, nearest first, for the position in the call's filter or query. Without one, no distances. */
export function storesAround({ market, filter, query }: Call) {
  const latitude = Number(filter.latitude ?? query.latitude);
  const longitude = Number(filter.longitude ?? query.longitude);
  return storesOf(market)
    .map((store) => {
      const km = getDistanceFromLatLonInKm(latitude, longitude, store.latitude, store.longitude);
      return { store, distance: Number.isNaN(km) ? null : Math.round(km * 100) / 100 };
    })
    .sort((a, b) => (a.distance ?? 0) - (b.distance ?? 0));
}

type Placed = ReturnType<typeof storesAround>[number];

const NEAR_KM = 50;

export const isNear = ({ distance }: Placed) => (distance ?? 0) <= NEAR_KM;

/** Answers about a position name the city by text. */
export const withDistance = ({ store, distance }: Placed) => ({ ...store, city: store.city.name, distance });
