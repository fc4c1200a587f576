/*
 * Runs the phones' cookie jar against a mocked package whose answers each case fills in. A restore
 * counts only when the put resolves to true and the jar then gives back the same value, so the
 * cases vary these two answers separately.
 */
import { Platform } from 'react-native';
import { cookieJar } from './cookieJar';

const mockManager = {
  set: jest.fn(),
  setFromResponse: jest.fn(),
  get: jest.fn(),
};
jest.mock('@preeternal/react-native-cookie-manager', () => ({ default: mockManager }));

const ORIGIN = 'https://app.shop.test';
const copy = { name: 'session', value: 'new', expiration: '2050-05-30T12:30:00.00-05:00' };

afterEach(() => {
  // Puts the real `Platform.OS` back; the next line empties the shared mocks, so no answer leaks
  // into the next case.
  jest.restoreAllMocks();
  jest.resetAllMocks();
});

describe.each([
  ['ios', mockManager.set],
  ['android', mockManager.setFromResponse],
] as const)('restoring on %s', (os, put) => {
  test.each([
    ['the jar takes the copy', async () => true, 'new', true],
    ['the jar says yes but keeps another value', async () => true, 'old', false],
    ['the jar fails', () => Promise.reject(new Error('domain')), 'new', false],
  ])('%s', async (_name, answer, valueInJar, isRestored) => {
    jest.replaceProperty(Platform, 'OS', os);
    put.mockImplementation(answer);
    // Answers for the exact origin only: a read under another address would find nothing.
    mockManager.get.mockImplementation(async (origin) =>
      origin === ORIGIN ? { session: { name: 'session', value: valueInJar } } : {},
    );

    expect(await cookieJar.restore(ORIGIN, copy)).toBe(isRestored);
  });
});

// The failed put alone would count as false; the rejection comes from the read after it.
test('without a jar nobody can tell whether it has her session', async () => {
  const noEngine = () => Promise.reject(new Error('no web engine'));
  mockManager.get.mockImplementation(noEngine);
  for (const put of [mockManager.set, mockManager.setFromResponse])
    put.mockImplementation(noEngine);
  await expect(cookieJar.restore(ORIGIN, copy)).rejects.toThrow('no web engine');
});
