import {
  ADDRESS_PUBLIC,
  All_ADDRESS,
  All_ADDRESS_PUBLIC,
  API_CITIES,
  API_COUNTRIES,
  API_PROVINCE,
  GET_DISTRICT,
} from '@/config/endpoints';
import { client } from '@/services/http/client';
import type { Address, AddressBody, AddressBookEntry, CountryRecord, Region } from '@/types/address';
import type { ApiResponse } from '@/types/api';
import { path } from '@/utils/address';

const WHOLE_LIST = { limit: 999, sort: 'name' };

export const addresses = {
  getAllAddress: () =>
    client.get<ApiResponse<AddressBookEntry[]>>(All_ADDRESS, { params: { fields: 'address' } }),

  AddNewAddress: ({ params }: { params: AddressBody }) =>
    client.post<ApiResponse<Address>>(All_ADDRESS_PUBLIC, params),

  updateAddress: ({ id, params }: { id: string; params: AddressBody }) =>
    client.put<ApiResponse<Address>>(path`${All_ADDRESS_PUBLIC}/${id}`, params),

  deleteAddress: ({ id }: { id: string }) => client.delete<ApiResponse>(path`${All_ADDRESS_PUBLIC}/${id}`),

  setDefaultAddress: ({ addressId }: { addressId: string }) =>
    client.put<ApiResponse>(path`${ADDRESS_PUBLIC}/${addressId}/default`),

  getCountry: (params: { name: string } | { phone_code: string }) =>
    client.get<ApiResponse<CountryRecord[]>>(API_COUNTRIES, { params }),

  getCountryFlag: () =>
    client.get<ApiResponse<CountryRecord[]>>(API_COUNTRIES, {
      params: { filter: JSON.stringify({ is_active: true }), skip: 0, limit: 250, sort: 'name' },
    }),

  getProvince: (filter?: { country_id?: string }) =>
    client.get<ApiResponse<Region[]>>(API_PROVINCE, { params: filter && { filter } }),

  getProvinsiAdd: ({ _id }: { _id: string }) =>
    client.get<ApiResponse<Region[]>>(API_PROVINCE, {
      params: { filter: JSON.stringify({ country_id: _id }), ...WHOLE_LIST },
    }),

  getCities: ({ provinceId }: { provinceId: string }) =>
    client.get<ApiResponse<Region[]>>(API_CITIES, { params: { province_id: provinceId, ...WHOLE_LIST } }),

  getDistrict: ({ _id }: { _id: string }) =>
    client.get<ApiResponse<Region[]>>(GET_DISTRICT, { params: { city_id: _id, ...WHOLE_LIST } }),
};
