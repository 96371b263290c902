export interface RegionRef {
  id: string;
  name: string;
}

/** What the map gave at an address's pin point. */
export interface AddressFromMap {
  latitude: number;
  /** Spelt so on the wire. */
  longtitude: number;
  address_full?: string;
  district?: string | null;
  city?: string | null;
  province?: string | null;
}

/** What creating or changing an address sends. */
export interface AddressBody {
  /** The user's label, such as "Rumah". */
  name: string;
  contact_person: string;
  /** International form: "+", the dial code and the local digits. */
  phone: string;
  country: RegionRef;
  province: RegionRef;
  city: RegionRef;
  district: RegionRef;
  street1: string;
  street2?: string;
  /** Empty in Vietnam. */
  postal_code?: string;
  /** The pin point as "latitude_longitude"; empty without one. */
  lat_long?: string;
  address_from_map?: AddressFromMap;
  is_default?: boolean;
}

export interface Address extends AddressBody {
  _id: string;
  status?: string;
  is_deleted?: boolean;
  created_at?: string;
  updated_at?: string;
  __v?: number;
  my_kivo_sql_id?: number;
  source?: string;
}

/** The address book is answered as a list of user records; the first is the signed-in user's. */
export interface AddressBookEntry {
  _id?: string;
  address?: Address[];
}

/** A province, city or district of the region lists. */
export interface Region {
  _id: string;
  name: string;
  /** Of a city, such as "Kota" or "Kabupaten". */
  type?: string;
}

export interface CountryRecord extends Region {
  /** The calling code with its "+". */
  phone_code?: string;
  flag?: string;
}

/** How many digits a mobile number has after its calling code. */
export interface PhoneLengths {
  /** The calling code without its plus. */
  country_code: string;
  region_code: string;
  min_length: number;
  max_length: number;
}

export interface PhoneCountry extends CountryRecord {
  phone_code: string;
  detail: PhoneLengths;
}
