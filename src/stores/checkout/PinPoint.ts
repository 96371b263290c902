import type { AxiosResponse } from 'axios';
import { shippingService } from '@/services/shipping';
import { request } from '@/stores/core/request';
import { revokeTickets } from '@/stores/core/tickets';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { GeocodingResult, MapPoint, MapsAnswer, PlaceResult } from '@/types/maps';
import type { Coordinates } from '@/types/offlineStore';

/** Gives a map service's answer the envelope that the back ends use. */
const enveloped = <Result>(answer: AxiosResponse<MapsAnswer<Result>>) => ({
  ...answer,
  data: { data: answer.data },
});

/** The address under the map's pin, and the place search that moves it. */
export class PinPoint {
  getAddressFromCoordinatesLoading = false;
  getAddressFromCoordinatesResult: GeocodingResult | null = null;
  getAddressFromCoordinatesError: ApiFailure | null = null;

  getAddressSuggestionsLoading = false;
  getAddressSuggestionsResponse: PlaceResult[] = [];
  getAddressSuggestionsError: ApiFailure | null = null;

  isDragMap = false;
  /** A place chosen in the search, waiting to be shown on the map. */
  temporaryAddressPinPoint: MapPoint | null = null;

  constructor() {
    makeTopic(this);
  }

  get getAddressFromCoordinatesResponse() {
    return this.getAddressFromCoordinatesResult?.formatted_address ?? null;
  }

  getAddressFromCoordinates(position: Coordinates) {
    return request(
      this,
      {
        loading: 'getAddressFromCoordinatesLoading',
        response: 'getAddressFromCoordinatesResult',
        error: 'getAddressFromCoordinatesError',
      },
      () => shippingService.getAddressFromCoordinates(position).then(enveloped),
      {
        select: ({ results, error_message }) => {
          if (!results?.[0]) throw new Error(error_message || 'Not Found');
          return results[0];
        },
      },
    );
  }

  getAddressSuggestions(text: string) {
    this.getAddressSuggestionsResponse = [];
    return request(
      this,
      'getAddressSuggestions',
      () => shippingService.getAddressSuggestions(text).then(enveloped),
      {
        select: ({ results }) => results ?? [],
      },
    );
  }

  setMapDragging(isDragging: boolean) {
    this.isDragMap = isDragging;
  }

  setTempAddressPinPoint(place: MapPoint | null) {
    this.temporaryAddressPinPoint = place;
  }

  resetAddressSuggestions() {
    revokeTickets(this, 'getAddressSuggestionsLoading');
    this.getAddressSuggestionsLoading = false;
    this.getAddressSuggestionsError = null;
    this.getAddressSuggestionsResponse = [];
    this.temporaryAddressPinPoint = null;
  }
}
