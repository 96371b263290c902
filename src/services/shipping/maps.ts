import { Platform } from 'react-native';
import { API_GOOGLE } from '@/config/endpoints';
import { envConfig } from '@/config/envConfig';
import { client } from '@/services/http/client';
import type { GeocodingResult, MapsAnswer, PlaceResult } from '@/types/maps';
import type { Coordinates } from '@/types/offlineStore';
import { encodeComponent } from '@/utils/address';

// A maps key is restricted to one app, which names itself in these headers.
const identity = () =>
  Platform.OS === 'ios'
    ? {
        key: envConfig.MAP_KEYS.ios,
        headers: { 'x-ios-bundle-identifier': envConfig.IOS_BUNDLE_ID },
      }
    : {
        key: envConfig.MAP_KEYS.android,
        headers: {
          'X-Android-Package': envConfig.ANDROID_PACKAGE_ID,
          'X-Android-Cert': envConfig.ANDROID_CERTIFICATE,
        },
      };

export const maps = {
  getAddressFromCoordinates({ latitude, longitude }: Coordinates) {
    const { key, headers } = identity();
    const query = `latlng=${latitude},${longitude}&key=${key}`;
    return client.get<MapsAnswer<GeocodingResult>>(`${API_GOOGLE}/geocode/json?${query}`, { headers });
  },

  getAddressSuggestions(text: string) {
    const { key, headers } = identity();
    const query = `query=${encodeComponent(text)}&key=${key}&types=address&language=en`;
    return client.get<MapsAnswer<PlaceResult>>(`${API_GOOGLE}/place/textsearch/json?${query}`, { headers });
  },
};
