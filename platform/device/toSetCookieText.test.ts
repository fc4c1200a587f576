/*
 * Compares whole header texts, once with every attribute and once without the optional ones.
 */
import { toSetCookieText } from './toSetCookieText';

/**
 * The value is percent-encoded already and has to come out unchanged, not encoded twice.
 */
const copy = { name: 'session', value: 'a%3D=', expiration: '2050-05-30T12:30:00.00-05:00' };
/**
 * 12:30 at five hours behind UTC is 17:30 GMT.
 */
const expires = 'Expires=Mon, 30 May 2050 17:30:00 GMT';

test.each([
  [
    'a whole copy on a phone',
    'https://app.shop.test',
    { domain: '.shop.test', path: '/app' },
    true,
    `session=a%3D=; Domain=.shop.test; Path=/app; ${expires}; Secure; HttpOnly`,
  ],
  [
    'a copy without domain and path in a browser',
    'http://localhost:8080',
    { domain: null, path: null },
    false,
    `session=a%3D=; Path=/; ${expires}`,
  ],
])('%s', (_name, origin, place, httpOnly, text) => {
  expect(toSetCookieText(origin, { ...copy, ...place }, { httpOnly })).toBe(text);
});
