import { nameCustomer, nameVersion, retrace, withoutCustomer } from './decorateAddress';

const decorate = (uri: string, customer: string | null) =>
  nameVersion(nameCustomer(uri, customer ? `customer_id=${customer}` : undefined), '7');

const OWN = 'https://app.mivora.test';

// biome-ignore format: one line a case
test.each([
  [`${OWN}/a`, 'c0de', `${OWN}/a?app_version=7`],
  [`${OWN}/a?b=1&url=/c?d=2`, 'c0de', `${OWN}/a?app_version=7&b=1&url=/c?d=2`],
  ['https://m.app.mivora.test/lottery_activity?b=1', 'c0de', 'https://m.app.mivora.test/lottery_activity?app_version=7&customer_id=c0de&b=1'],
  [`${OWN}/lottery_activity?customer_id=1`, 'c0de', `${OWN}/lottery_activity?app_version=7&customer_id=1`],
  [`${OWN}/lottery_activity#/prize?b=1`, 'c0de', `${OWN}/lottery_activity?app_version=7&customer_id=c0de#/prize?b=1`],
  [`${OWN}/login?back=/lottery_activity`, 'c0de', `${OWN}/login?app_version=7&back=/lottery_activity`],
  [`${OWN}/lottery_activity`, null, `${OWN}/lottery_activity?app_version=7`],
])('%s for the customer %s', (uri, customer, address) => {
  expect(decorate(uri, customer)).toBe(address);
});

test.each([
  'https://shop.test/app.mivora.test',
  'https://shop.test?.app.mivora.test',
  'https://shop.test#.app.mivora.test',
  'https://shop.test\\.app.mivora.test',
  'https://app.mivora.test.shop.test',
  'https://app.mivora.test@shop.test',
  'https://app.mivora.test:1@shop.test',
  'https://notapp.mivora.test',
  'javascript://app.mivora.test',
])('%s is foreign and learns nothing', (origin) => {
  const uri = `${origin}/lottery_activity`;
  expect(decorate(uri, 'c0de')).toBe(uri);
});

test.each([
  ['/a?app_version=7&customer_id=c0de&b=1', '/a?app_version=7&b=1'],
  ['/a?customer_id=c0de&b=1', '/a?b=1'],
  ['/a?customer_id=c0de#top', '/a#top'],
  ['/a?customer_id=other', '/a?customer_id=other'],
])('%s is shared as %s', (address, shared) => {
  expect(withoutCustomer(address, 'customer_id=c0de')).toBe(shared);
});

test.each([
  [['/b'], ['/a']],
  [
    ['/b', '/b?tab=2', '/c', '/b'],
    ['/b?tab=2', '/c', '/b'],
  ],
])('her way over %j leads back over %j', (pages, back) => {
  expect(retrace('/a', { url: pages.at(-1) ?? '', wayBack: pages.slice(0, -1) })).toEqual(back);
});
