/*
 * Checks the phones' position lookup from the permission to the outcome, with the package and
 * Android's permission dialog mocked. Each case sets the platform, the answer to the dialog and
 * what the package does.
 */
import locator from '@react-native-community/geolocation';
import { PermissionsAndroid, Platform } from 'react-native';
import { geolocation } from './geolocation';

jest.mock('@react-native-community/geolocation', () => ({
  __esModule: true,
  default: { setRNConfiguration: jest.fn(), getCurrentPosition: jest.fn() },
}));

const position = { coords: { latitude: 22.5, longitude: 114 } };
const finds: jest.Mock = jest.fn((found) => found(position));
const isOff: jest.Mock = jest.fn((_found, fail) => fail({ code: 2, message: 'off' }));

afterEach(() => jest.restoreAllMocks());

// The refusal comes with a package that would find a position, so code 1 can only stem from the
// permission step. On iOS the mocked "denied" must not matter.
test.each([
  ['a position', 'android', 'granted', finds, position],
  ['a refusal', 'android', 'never_ask_again', finds, { code: 1 }],
  ['the service off', 'android', 'granted', isOff, { code: 2 }],
  ['an iPhone, where the package asks', 'ios', 'denied', finds, position],
] as const)('%s', async (_name, os, answer, locate, outcome) => {
  jest.replaceProperty(Platform, 'OS', os);
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue(answer);
  jest.mocked(locator.getCurrentPosition).mockImplementation(locate);

  // Keeps only the code of a failure, so its message isn't compared.
  const result = geolocation.getCurrentPosition().catch(({ code }) => ({ code }));
  expect(await result).toEqual(outcome);
});
