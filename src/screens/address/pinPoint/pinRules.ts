import type { AddressBody } from '@/types/address';
import type { MapRegion } from '@/types/device';
import type { GeocodingResult, MapPoint } from '@/types/maps';
import type { Coordinates } from '@/types/offlineStore';
import { parseGoogleAddress } from '@/utils/postalAddress';

const SPAN = 0.005;

export const regionAround = (centre: Coordinates): MapRegion => ({
  ...centre,
  latitudeDelta: SPAN,
  longitudeDelta: SPAN,
});

export const positionOf = ({ geometry: { location } }: MapPoint): Coordinates => ({
  latitude: location.lat,
  longitude: location.lng,
});

export function liesInDistrict(
  { address_components, formatted_address }: GeocodingResult,
  districtName: string,
) {
  const { district, city } = parseGoogleAddress(address_components);
  return (district === null ? [formatted_address] : [district, city]).some((text) =>
    text?.includes(districtName),
  );
}

/** A pinned address always becomes the main one. */
export function withPin(address: AddressBody, result: GeocodingResult): AddressBody {
  const { latitude, longitude } = positionOf(result);
  const { district, city, province } = parseGoogleAddress(result.address_components);
  return {
    ...address,
    lat_long: `${latitude}_${longitude}`,
    address_from_map: {
      latitude,
      longtitude: longitude,
      address_full: result.formatted_address,
      district,
      city,
      province,
    },
    is_default: true,
  };
}
