import { getWechatAdvisorChannelUrl } from './getWechatAdvisorChannelUrl';

test.each([
  ['/a?channel=old&b=1', '/a?channel=faq_page&b=1'],
  ['/a?b=1', '/a?b=1&channel=faq_page'],
  ['/a', '/a?channel=faq_page'],
])('%s becomes %s', (address, expected) => {
  expect(getWechatAdvisorChannelUrl(address, 'faq_page')).toBe(expected);
});
