/*
 * Compares the whole suffix that getReferral appends to a link, so a changed order or separator
 * fails as well. Each row holds a link, her referral address, the share options and the expected
 * text.
 */
import { getReferral } from './getReferral';
import { REFERRAL } from './REFERRAL';

const HERS = 'https://app.mivora.test/invitation/AB12';
const UTM = '&utm_source=wechat&utm_medium=link&utm_campaign=referral';
/**
 * The landing address with its code, encoded once. In the campaign row "&c=1&" follows the code
 * inside that encoding, hence the trailing %26c%3D1%26.
 */
const LANDING = 'https%3A%2F%2Fapp.mivora.test%2Freferral_free_tote%3Freferral_code%3DAB12';

// biome-ignore format: one line a case
test.each([
  ['a plain link', '/brands/4', HERS, {}, `?referral_code=AB12&referral_url=${LANDING}`],
  ['a link with a query', '/brands/4?a=1', HERS, {}, `&referral_code=AB12&referral_url=${LANDING}`],
  ['a campaign', '/brands/4', HERS, { utm: '&c=1' }, `?&c=1&referral_code=AB12&referral_url=${LANDING}%26c%3D1%26`],
  ['from her account', REFERRAL.URL, HERS, { route: 'Account', utm: REFERRAL.UTM_LINK }, `?${UTM}&referral_code=AB12`],
  ['a code with signs', '/', '/invitation/a&b', { route: 'Account' }, '?referral_code=a%26b'],
  ['her own photo', '/customer_photo_details?id=1', HERS, { route: 'Account', self: true }, '&referral_code=AB12&customer_photo_self=true'],
  ["another's photo", '/customer_photo_details?id=1', HERS, { route: 'Account' }, '&referral_code=AB12&customer_photo_self=false'],
  ['no referral address', '/customer_photo_details?id=1', null, { utm: UTM }, ''],
])('%s', (_, link, referralUrl, content, suffix) => {
  // A null address gives no code, and then even the campaign is left out.
  expect(getReferral(link, referralUrl, content)).toBe(suffix);
});
