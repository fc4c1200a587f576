import { getBarTitle } from './getBarTitle';

const OWN = 'https://app.mivora.test/promo';
const title = '实名认证';

test.each([
  [{ title }, OWN, title],
  [{}, OWN, '页面'],
  [{ title }, 'https://shop.test/form', title],
  [{ title, isFromOutside: true }, OWN, title],
  [{ title, isFromOutside: true }, 'https://shop.test/form', 'shop.test'],
  [{ isFromOutside: true }, 'https://shop.test:8443?a=@app.mivora.test', 'shop.test:8443'],
  [{ isFromOutside: true }, 'https://app.mivora.test@shop.test/', 'shop.test'],
  [{ isFromOutside: true }, 'https://shop.test\\@app.mivora.test/', 'shop.test'],
])('a page opened with %j on %s is called %s', (params, url, shown) => {
  expect(getBarTitle(params, url, '页面').title).toBe(shown);
});
