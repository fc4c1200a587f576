import { GET, type QueryParameters, type RestFailure } from '@/api/rest';
import { geolocation } from '@/platform/device/geolocation';
import type { Position } from '@/platform/device/geolocation.types';
import type { PositionFailure } from '@/platform/device/PositionFailure';
import { settings } from '@/platform/settings';

/** A refusal of the map vendor comes with status 200 too, and without a `result`. */
interface ReverseGeocodingAnswer {
  result?: { addressComponent?: { province: string; city: string } };
}

/** The address at which the map vendor names the province and the city of a position. */
export function getReverseGeocodingUrl({ latitude, longitude }: Position['coords']) {
  const { origin, key } = settings.map;
  return `${origin}/geocoder/v2/?output=json&ak=${key}&location=${latitude},${longitude}`;
}

export const LocationHelper = {
  /** The failure's `code` is one of `POSITION_CODES`. */
  getLocation(
    onSuccess: (position: Position) => void,
    onFailure: (failure: PositionFailure) => void,
  ) {
    geolocation.getCurrentPosition().then(onSuccess, onFailure);
  },

  fetchLocation(
    url: string,
    parameters?: QueryParameters,
    onSuccess?: (answer: ReverseGeocodingAnswer) => void,
    onFailure?: (failure: RestFailure) => void,
  ) {
    GET(url, parameters, onSuccess, onFailure, { credentials: 'omit' });
  },
};
