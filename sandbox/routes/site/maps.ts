/*
 * Answers geocoding and place searches in the form of Google's Maps API, and shows a bare page for
 * a place.
 */
import { geocode, searchPlaces } from '../../data/places';
import { content, escapeHtml, json } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';

/**
 * Unlike the found of the kit, this one does not refuse an empty result but reports it in the
 * status.
 */
const found = (results: object[]) => json({ results, status: results.length > 0 ? 'OK' : 'ZERO_RESULTS' });

function addressesAt({ query }: Call) {
  // "-6.2,106.8" gives both numbers. Without latlng the split leaves one empty text, so latitude
  // is 0 and longitude NaN.
  const [latitude = Number.NaN, longitude = Number.NaN] = (query.latlng ?? '').split(',').map(Number);
  return geocode(latitude, longitude);
}

export const routes: Routes = {
  'GET /maps/api/geocode/json': (call) => found(addressesAt(call)),

  'GET /maps/api/place/textsearch/json': ({ query }) => found(searchPlaces(query.query ?? '')),

  'GET /maps/place': (call) => {
    const address = addressesAt(call)[0]?.formatted_address ?? call.query.latlng ?? '';
    return content(
      'html',
      `<!doctype html><meta charset="utf-8"><title>Map</title><h1>${escapeHtml(address)}</h1>`,
    );
  },
};
