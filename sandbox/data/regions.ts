/*
 * Flattens a nested tree of names into lists of provinces, cities and districts, and finds the way
 * back up from a district. Parent and child are linked by ids that are made from the same text in
 * both places, such as "city Depok", so those texts must stay identical. The id holds only the
 * level and the name, and therefore names have to be unique within a level, across both markets.
 * The lists are built when the module loads, and regionsOf only searches them.
 */
import type { RegionRef } from '@/types/address';
import { idOf } from '../kit/random';
import type { Market } from './accounts';

/**
 * Country ids are written out, unlike those of the lower levels, which are made from names.
 * Provinces carry the same values as their country_id.
 */
export const MARKET_COUNTRY: Record<Market, RegionRef> = {
  id: { id: '5c1aa60e56941c32a3245bf6', name: 'Indonesia' },
  vn: { id: '5c1aa60e56941c32a3245bd5', name: 'Vietnam' },
};

/** Provinces, their cities and those cities' districts. */
const TREE: Record<Market, Record<string, Record<string, string>>> = {
  id: {
    'DKI Jakarta': {
      'Jakarta Selatan': 'Cilandak, Kebayoran Baru, Mampang Prapatan, Pancoran, Setiabudi, Tebet',
      'Jakarta Barat': 'Cengkareng, Grogol Petamburan, Kebon Jeruk, Kembangan',
      'Jakarta Pusat': 'Gambir, Kemayoran, Menteng, Tanah Abang',
      'Jakarta Timur': 'Cakung, Duren Sawit, Jatinegara',
      'Jakarta Utara': 'Kelapa Gading, Penjaringan, Tanjung Priok',
    },
    'Jawa Barat': {
      Bandung: 'Bandung Wetan, Buahbatu, Coblong, Sukajadi',
      Bekasi: 'Bekasi Barat, Bekasi Selatan, Jatiasih',
      Bogor: 'Bogor Tengah, Bogor Utara, Tanah Sareal',
      Depok: 'Beji, Cimanggis, Pancoran Mas',
    },
    Banten: { Tangerang: 'Cipondoh, Karawaci', 'Tangerang Selatan': 'Ciputat, Pondok Aren, Serpong' },
    'Jawa Tengah': { Semarang: 'Banyumanik, Candisari, Tembalang', Surakarta: 'Banjarsari, Laweyan' },
    'DI Yogyakarta': { Yogyakarta: 'Gondokusuman, Kraton, Umbulharjo', Sleman: 'Mlati, Ngaglik' },
    'Jawa Timur': { Surabaya: 'Genteng, Gubeng, Rungkut, Wonokromo', Malang: 'Klojen, Lowokwaru' },
    Bali: { Denpasar: 'Denpasar Barat, Denpasar Selatan', Badung: 'Kuta, Kuta Utara, Mengwi' },
    'Sumatera Utara': { Medan: 'Medan Baru, Medan Petisah, Medan Polonia' },
    'Sulawesi Selatan': { Makassar: 'Panakkukang, Rappocini, Ujung Pandang' },
  },
  vn: {
    'Hồ Chí Minh': {
      'Quận 1': 'Bến Nghé, Bến Thành, Đa Kao, Tân Định',
      'Quận 3': 'Võ Thị Sáu, Phường 4, Phường 5',
      'Quận 7': 'Tân Phong, Tân Phú, Phú Mỹ',
      'Thủ Đức': 'An Phú, Linh Trung, Thảo Điền',
    },
    'Hà Nội': {
      'Ba Đình': 'Điện Biên, Kim Mã, Ngọc Hà',
      'Cầu Giấy': 'Dịch Vọng, Nghĩa Đô, Trung Hòa',
      'Hoàn Kiếm': 'Hàng Bạc, Hàng Trống, Tràng Tiền',
    },
    'Đà Nẵng': { 'Hải Châu': 'Bình Thuận, Thạch Thang', 'Sơn Trà': 'An Hải Bắc, Phước Mỹ' },
    'Cần Thơ': { 'Ninh Kiều': 'An Hòa, Cái Khế, Tân An' },
    'Hải Phòng': { 'Ngô Quyền': 'Cầu Đất, Lạch Tray' },
  },
};

/**
 * An intermediate list that still holds each province's subtree. The three exported lists are all
 * derived from it.
 */
const branches = (['id', 'vn'] as const).flatMap((market) =>
  Object.entries(TREE[market]).map(([name, children]) => ({
    name,
    children,
    country_id: MARKET_COUNTRY[market].id,
  })),
);

/**
 * Fields are picked one by one so that the children don't end up in the exported provinces.
 */
export const PROVINCES = branches.map(({ name, country_id }) => ({
  _id: idOf(`province ${name}`),
  name,
  country_id,
}));

/**
 * Matched by exact city name. Cities not listed here get an undefined type.
 */
const REGENCIES = ['Sleman', 'Badung'];

/**
 * The province id is computed again from the name and not looked up: for "Bandung" it is made from
 * "province Jawa Barat", the same text that PROVINCES uses.
 */
export const CITIES = branches.flatMap(({ name: province, children }) =>
  Object.keys(children).map((name) => ({
    _id: idOf(`city ${name}`),
    name,
    type: REGENCIES.includes(name) ? 'Kabupaten' : undefined,
    province_id: idOf(`province ${province}`),
  })),
);

/**
 * The first step yields pairs of a city and its district string, the second splits the string.
 * "Beji, Cimanggis, Pancoran Mas" under "Depok" gives three districts with one shared city_id.
 */
export const DISTRICTS = branches
  .flatMap(({ children }) => Object.entries(children))
  .flatMap(([city, names]) =>
    names.split(', ').map((name) => ({ _id: idOf(`district ${name}`), name, city_id: idOf(`city ${city}`) })),
  );

/**
 * The searches may yield undefined, so the check here turns a missing region into an error and not
 * into a half-filled address.
 */
function refOf(region: { _id: string; name: string } | undefined): RegionRef {
  if (!region) throw new Error('There is no such region');
  return { id: region._id, name: region.name };
}

/** The four levels of an address in the district of this name. */
export function regionsOf(market: Market, districtName: string) {
  // The walk goes upwards: district, then its city, then that city's province. An unknown district
  // leaves the later searches without a match too, and refOf throws. The lists span both markets
  // and the country is taken from the argument, so the district has to belong to the market passed
  // in.
  const district = DISTRICTS.find(({ name }) => name === districtName);
  const city = CITIES.find(({ _id }) => _id === district?.city_id);
  const province = PROVINCES.find(({ _id }) => _id === city?.province_id);
  return {
    country: MARKET_COUNTRY[market],
    province: refOf(province),
    city: refOf(city),
    district: refOf(district),
  };
}
