import type { Address } from '@/types/address';
import { idOf } from '../kit/random';
import { table } from '../kit/state';
import { daysAgo } from '../kit/time';
import { ACCOUNTS, type Account } from './accounts';
import { CALLING_CODE } from './members';
import { regionsOf } from './regions';

export interface MemberAddress extends Address {
  user_id: string;
}

interface Place {
  name: string;
  district: string;
  street1: string;
  postal_code?: string;
  pin?: [latitude: number, longitude: number];
}

function addressOf(
  owner: Account,
  { name, district, street1, postal_code = '', pin }: Place,
  index: number,
): MemberAddress {
  const regions = regionsOf(owner.market, district);
  const names = { district, city: regions.city.name, province: regions.province.name };
  return {
    _id: idOf(`address ${owner.user_name} ${name}`),
    user_id: owner._id,
    name,
    contact_person: `${owner.first_name} ${owner.last_name}`,
    phone: CALLING_CODE[owner.market] + owner.phone_no,
    ...regions,
    street1,
    street2: '',
    postal_code,
    lat_long: pin?.join('_') ?? '',
    address_from_map: pin && {
      latitude: pin[0],
      longtitude: pin[1],
      address_full: [street1, ...Object.values(names)].join(', '),
      ...names,
    },
    is_default: index === 0,
    status: 'active',
    is_deleted: false,
    created_at: daysAgo(400 - index * 90),
    updated_at: daysAgo(400 - index * 90),
    __v: 0,
  };
}

const bookOf = (owner: Account, places: Place[]) =>
  places.map((place, index) => addressOf(owner, place, index));

/** The default addresses have a pin point and the others none. Members who just registered have no address. */
export const addresses = table<MemberAddress>(() => [
  ...bookOf(ACCOUNTS.sari, [
    {
      name: 'Rumah',
      district: 'Kebayoran Baru',
      street1: 'Jl. Melati Indah No. 12',
      postal_code: '12160',
      pin: [-6.2437, 106.7998],
    },
    {
      name: 'Kantor',
      district: 'Setiabudi',
      street1: 'Menara Kenanga Lt. 8, Jl. Cempaka Raya 5',
      postal_code: '12920',
    },
    { name: 'Rumah Ibu', district: 'Coblong', street1: 'Jl. Dahlia Asri No. 3', postal_code: '40132' },
  ]),
  ...bookOf(ACCOUNTS.linh, [
    { name: 'Nhà', district: 'Bến Nghé', street1: '18 Đường Hoa Sứ', pin: [10.7797, 106.7019] },
    { name: 'Văn phòng', district: 'Tân Phong', street1: 'Tầng 6, Tòa nhà Sen Vàng, 42 Đường Số 9' },
  ]),
]);

export const addressesOf = (member: { _id: string }) =>
  addresses.where(({ user_id }) => user_id === member._id);

export const defaultAddressOf = (member: { _id: string }) =>
  addressesOf(member).find(({ is_default }) => is_default);
