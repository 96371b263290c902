/*
 * Turns hand-written rows into the stores of a market and tells how many units of a variant one of
 * them has. storesOf builds new objects at each call, with ids that follow from the mall's name
 * and the row's position. The range of a store, full where the row names none, then decides in
 * stockInStore what it carries.
 */
import type { Coordinates, OfflineStore } from '@/types/offlineStore';
import { origin } from '../kit/origin';
import { idOf } from '../kit/random';
import { coverPicture } from '../pictures/addresses';
import type { Market } from './accounts';
import { KNOWN } from './catalog/knownProducts';
import type { CatalogCombination, CatalogProduct } from './catalog/products';

export interface Store extends OfflineStore, Coordinates {
  market: Market;
  city: { id: string; name: string };
  /** A text on the wire. */
  is_active: 'true';
  is_display_store_info: boolean;
  in_store_pickup: boolean;
  /** A small store has none of the usual range's lipsticks and perfumes, and a kiosk none of the range. */
  range: 'full' | 'small' | 'kiosk';
}

type Row = [
  mall: string,
  street: string,
  city: string,
  latitude: number,
  longitude: number,
  range?: Store['range'],
];

/**
 * Append new rows at the end: the numeric id is the first id of the market plus the row's
 * position, so a row put in between renumbers those after it. Mall names must differ across both
 * markets, as _id is made from them.
 */
const ROWS: Record<Market, Row[]> = {
  id: [
    ['Kenanga Plaza', 'Lt. 1, Jl. Kenanga Raya 8\nKebayoran Baru', 'Jakarta Selatan', -6.2441, 106.8009],
    ['Grand Cempaka', 'Lt. G, Jl. Cempaka Putih 21\nMenteng', 'Jakarta Pusat', -6.1951, 106.8209],
    [
      'Puri Anggrek Mall',
      'Lt. 2, Jl. Anggrek Bulan 3\nKembangan',
      'Jakarta Barat',
      -6.1874,
      106.7392,
      'small',
    ],
    ['Teratai Bay', 'Lt. 1, Jl. Teratai Biru 14\nKelapa Gading', 'Jakarta Utara', -6.1578, 106.9085, 'small'],
    [
      'Stasiun Melati',
      'Area Keberangkatan, Jl. Melati 1\nSetiabudi',
      'Jakarta Selatan',
      -6.2088,
      106.8229,
      'kiosk',
    ],
    [
      'Serpong Flamboyan',
      'Lt. G, Jl. Flamboyan Boulevard 5\nSerpong',
      'Tangerang Selatan',
      -6.3017,
      106.6527,
    ],
    ['Dago Dahlia Walk', 'Lt. 1, Jl. Dahlia Asri 40\nCoblong', 'Bandung', -6.8892, 107.6133],
    ['Seruni Square', 'Lt. 2, Jl. Seruni 17\nDepok', 'Yogyakarta', -7.7829, 110.4011, 'small'],
    ['Mawar Tunjungan', 'Lt. 3, Jl. Mawar Merah 2\nTegalsari', 'Surabaya', -7.2625, 112.7389],
    ['Kamboja Beachwalk', 'Lt. 1, Jl. Kamboja 9\nKuta', 'Badung', -8.7163, 115.1693],
    ['Bakung Plaza', 'Lt. G, Jl. Bakung 33\nMedan Polonia', 'Medan', 3.5822, 98.6716],
  ],
  vn: [
    ['Hoa Sứ Center', 'Tầng B1, 72 Đường Hoa Sứ\nQuận 1', 'Hồ Chí Minh', 10.7781, 106.7019],
    ['Sen Vàng Mall', 'Tầng 2, 101 Đường Sen Vàng\nQuận 7', 'Hồ Chí Minh', 10.7289, 106.7187],
    ['Phượng Vĩ Plaza', 'Tầng 1, 30 Đường Phượng Vĩ\nTân Phú', 'Hồ Chí Minh', 10.8015, 106.6179, 'small'],
    ['Ga Hoa Mai', 'Sảnh chính, 1 Đường Hoa Mai\nQuận 3', 'Hồ Chí Minh', 10.7822, 106.6771, 'kiosk'],
    ['Hồ Liễu Tower', 'Tầng 1, 54 Phố Hồ Liễu\nBa Đình', 'Hà Nội', 21.0322, 105.8126],
    ['Hoa Đào Square', 'Tầng 3, 191 Phố Hoa Đào\nHai Bà Trưng', 'Hà Nội', 21.0111, 105.8494, 'small'],
    ['Biển Xanh Plaza', 'Tầng 1, 9 Đường Biển Xanh\nSơn Trà', 'Đà Nẵng', 16.0717, 108.2301],
  ],
};

/**
 * Gives 101 to 111 and 201 to 207; the two ranges would meet at the 101st Indonesian row.
 */
const FIRST_ID = { id: 101, vn: 201 };

/**
 * Stores in one city share its id, which is made from the city's name, such as the two in Jakarta
 * Selatan.
 */
export const storesOf = (market: Market): Store[] =>
  ROWS[market].map(([mall, street, city, latitude, longitude, range = 'full'], index) => ({
    _id: idOf(`store ${mall}`),
    id: FIRST_ID[market] + index,
    name: `Tavrine ${mall}`,
    alias: mall,
    type: 'physical_store',
    image: coverPicture(mall),
    address: `${mall}, ${street}, ${city}`,
    city: { id: idOf(`store city ${city}`), name: city },
    latitude,
    longitude,
    information: {
      latitude,
      longitude,
      time_open: '10:00 - 22:00',
      link_map: `${origin()}/maps/place?latlng=${latitude},${longitude}`,
    },
    market,
    range,
    is_active: 'true',
    is_display_store_info: true,
    in_store_pickup: true,
  }));

const ONLY_IN_FULL_STORES: number[] = [KNOWN.shades, KNOWN.dangerous];

/** The units of a variant on a store's shelves. */
export function stockInStore(store: Store, product: CatalogProduct, combination: CatalogCombination) {
  // Comes before the other ranges, so a product that is not active in offline stores counts zero
  // in a full store too.
  if (store.range === 'kiosk' || !product.is_active_in_offline_store) return 0;
  // A stock of 100 shows as 40, one of 12 as 12.
  if (store.range === 'full') return Math.min(combination.stock, 40);
  // A small store also lacks products whose id divides by 9. Of the others, a stock of 12 shows as
  // 4 and one of 3 as 3.
  return ONLY_IN_FULL_STORES.includes(product.id) || product.id % 9 === 0
    ? 0
    : Math.min(combination.stock, 4);
}
