import type { GeocodingResult, PlaceResult } from '@/types/maps';
import { getDistanceFromLatLonInKm } from '@/utils/distance';
import { hash, idOf } from '../kit/random';

/** The parts run from the subdistrict up to the postal code. */
type Row = [name: string, street: string, parts: string, lat: number, lng: number];

const ROWS: Row[] = [
  [
    'Taman Melati',
    'Jl. Melati Indah',
    'Melawai, Kebayoran Baru, Jakarta Selatan, DKI Jakarta, Indonesia, 12160',
    -6.2437,
    106.7998,
  ],
  [
    'Menara Kenanga',
    'Jl. Cempaka Raya',
    'Karet, Setiabudi, Jakarta Selatan, DKI Jakarta, Indonesia, 12920',
    -6.2146,
    106.8229,
  ],
  [
    'Grand Cempaka',
    'Jl. Cempaka Putih',
    'Gondangdia, Menteng, Jakarta Pusat, DKI Jakarta, Indonesia, 10350',
    -6.1951,
    106.8209,
  ],
  [
    'Dago Dahlia Walk',
    'Jl. Dahlia Asri',
    'Dago, Coblong, Bandung, Jawa Barat, Indonesia, 40132',
    -6.8892,
    107.6133,
  ],
  [
    'Mawar Tunjungan',
    'Jl. Mawar Merah',
    'Kedungdoro, Tegalsari, Surabaya, Jawa Timur, Indonesia, 60261',
    -7.2625,
    112.7389,
  ],
  ['Kamboja Beachwalk', 'Jl. Kamboja', 'Legian, Kuta, Badung, Bali, Indonesia, 80361', -8.7163, 115.1693],
  [
    'Bakung Plaza',
    'Jl. Bakung',
    'Madras Hulu, Medan Polonia, Medan, Sumatera Utara, Indonesia, 20152',
    3.5822,
    98.6716,
  ],
  [
    'Hoa Sứ Center',
    'Đường Hoa Sứ',
    'Khu phố 1, Bến Nghé, Quận 1, Hồ Chí Minh, Vietnam, 700000',
    10.7797,
    106.7019,
  ],
  [
    'Tòa nhà Sen Vàng',
    'Đường Số 9',
    'Khu phố 6, Tân Phong, Quận 7, Hồ Chí Minh, Vietnam, 700000',
    10.7289,
    106.7187,
  ],
  ['Hồ Liễu Tower', 'Phố Hồ Liễu', 'Tổ 3, Cống Vị, Ba Đình, Hà Nội, Vietnam, 100000', 21.0322, 105.8126],
];

/** Further than this from every place is open sea. */
const REACH_KM = 150;

export function geocode(lat: number, lng: number): GeocodingResult[] {
  const distance = (row: Row) => getDistanceFromLatLonInKm(lat, lng, row[3], row[4]);
  const [nearest] = ROWS.filter((row) => distance(row) <= REACH_KM).sort((a, b) => distance(a) - distance(b));
  if (!nearest) return [];

  const house = 1 + (hash(`${lat.toFixed(4)} ${lng.toFixed(4)}`) % 120);
  const parts = [`${nearest[1]} ${house}`, ...nearest[2].split(', ')];
  return [
    {
      formatted_address: parts.join(', '),
      address_components: parts.map((long_name) => ({ long_name })),
      geometry: { location: { lat, lng } },
    },
  ];
}

const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .split(/[\s,.]+/)
    .filter(Boolean);

/** The places that share at least half of the text's words, best match first. */
export function searchPlaces(text: string): PlaceResult[] {
  const words = wordsOf(text);
  const score = (row: Row) => {
    const own = wordsOf(row.slice(0, 3).join(' '));
    return words.filter((word) => own.some((other) => other.startsWith(word))).length;
  };
  return ROWS.filter((row) => score(row) > 0 && score(row) * 2 >= words.length)
    .sort((a, b) => score(b) - score(a))
    .map(([name, street, parts, lat, lng]) => ({
      place_id: idOf(`place ${name}`),
      name,
      formatted_address: `${street}, ${parts}`,
      geometry: { location: { lat, lng } },
    }));
}
