import {
  getCurrentPositionAsync,
  hasServicesEnabledAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import type { Geolocation, Position } from './geolocation.types';
import { POSITION_CODES, POSITION_TIMEOUT_MS, PositionFailure } from './PositionFailure';

// The package has no time limit of its own and waits for good where there is no signal.
function locateInTime() {
  return new Promise<Position>((resolve, reject) => {
    const timer = setTimeout(
      () => reject(new PositionFailure(POSITION_CODES.timedOut)),
      POSITION_TIMEOUT_MS,
    );
    getCurrentPositionAsync()
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
}

async function locate() {
  // This comes first because iOS also denies the permission while the service is off.
  if (!(await hasServicesEnabledAsync())) throw new PositionFailure(POSITION_CODES.switchedOff);
  const { granted } = await requestForegroundPermissionsAsync();
  if (!granted) throw new PositionFailure(POSITION_CODES.notPermitted);
  return locateInTime();
}

export const geolocation: Geolocation = {
  getCurrentPosition: () =>
    locate().catch((error) => {
      throw error instanceof PositionFailure
        ? error
        : new PositionFailure(POSITION_CODES.switchedOff);
    }),
};
