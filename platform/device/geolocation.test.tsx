import * as Location from 'expo-location';
import { geolocation } from './geolocation';

jest.mock('expo-location', () => ({
  hasServicesEnabledAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
  getCurrentPositionAsync: jest.fn(),
}));
jest.useFakeTimers();

const native = Location as unknown as Record<keyof typeof Location, jest.Mock>;
const position = { coords: { latitude: 22.5, longitude: 114 } };

test.each([
  ['a position', true, true, async () => position, position],
  ['no permission', true, false, async () => position, { code: 1 }],
  ['the service off, which also denies', false, false, async () => position, { code: 2 }],
  ['a failing device', true, true, () => Promise.reject({ code: 'ERR_GPS' }), { code: 2 }],
  ['no signal', true, true, () => new Promise(() => {}), { code: 3 }],
])('%s', async (_name, isOn, granted, locate, outcome) => {
  native.hasServicesEnabledAsync.mockResolvedValue(isOn);
  native.requestForegroundPermissionsAsync.mockResolvedValue({ granted });
  native.getCurrentPositionAsync.mockImplementation(locate);

  const result = geolocation.getCurrentPosition().catch(({ code }) => ({ code }));
  await jest.runAllTimersAsync();
  expect(await result).toEqual(outcome);
});
