/*
 * Finds the position in a browser. The lookup goes to `standIns.answer` as a function, so nothing
 * is asked of the browser before that calls it.
 */
import { standIns } from '../sdk/standIns';
import type { Geolocation, Position } from './geolocation.types';
import { POSITION_TIMEOUT_MS, PositionFailure } from './PositionFailure';

function locate() {
  return new Promise<Position>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ coords: { latitude, longitude } }),
      ({ code }) => reject(new PositionFailure(code)),
      { timeout: POSITION_TIMEOUT_MS },
    );
  });
}

export const geolocation: Geolocation = {
  getCurrentPosition: () =>
    standIns.answer({ sdk: 'geolocation', method: 'getCurrentPosition', args: [] }, locate),
};
