import type { GeolocationError } from '@react-native-community/geolocation';
import locator from '@react-native-community/geolocation';
import { Platform } from 'react-native';
import type { Geolocation, Position } from './geolocation.types';
import { POSITION_CODES, POSITION_TIMEOUT_MS, PositionFailure } from './PositionFailure';
import { permissions } from './permissions';

const options = {
  timeout: POSITION_TIMEOUT_MS,
  // Her city is still the same. Android answers anew with a position of up to ten minutes, and then is
  // silent for as long. The package drops that one if it knew it already, and would wait in vain.
  maximumAge: 15 * 60_000,
};

function locate() {
  // Most phones in China lack Google's services, so Android itself is asked. The package's own request
  // there would be for the exact position too, which this app may not have.
  locator.setRNConfiguration({
    locationProvider: 'android',
    authorizationLevel: 'whenInUse',
    skipPermissionRequests: Platform.OS === 'android',
  });
  return new Promise<Position>((resolve, reject) => {
    const fail = ({ code }: GeolocationError) => reject(new PositionFailure(code));
    locator.getCurrentPosition(resolve, fail, options);
  });
}

export const geolocation: Geolocation = {
  async getCurrentPosition() {
    const isPermitted = await permissions.requestPosition().catch(() => false);
    if (!isPermitted) throw new PositionFailure(POSITION_CODES.notPermitted);
    return locate();
  },
};
