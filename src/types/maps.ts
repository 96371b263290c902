export interface MapPoint {
  geometry: { location: { lat: number; lng: number } };
}

export interface GeocodingResult extends MapPoint {
  formatted_address: string;
  /** From the street up to the country, then the postal code. */
  address_components: { long_name: string }[];
}

export interface PlaceResult extends MapPoint {
  place_id: string;
  name: string;
  formatted_address: string;
}

/** The map services answer without the back ends' envelope. */
export interface MapsAnswer<Result> {
  results?: Result[];
  error_message?: string;
}
