/*
 * Pins down two sets of rules that depend on the role: which tabs a home has, in order, and which
 * facts about a customer are told in a header and in a list row. The functions are called
 * directly, and nothing is drawn.
 */
import { calCustomerRoleType } from './CustomerRoleType';
import { describeInHeader, describeInRow } from './header/briefInfo';
import { getHomeTabs } from './homeTabs';

// After the role come the tab names in her own home, then those in another's. Only
// `CustomerPhotos` has a count, so the other counted tabs must show 0.
test.each([
  [{ type: null }, '关注动态,我的晒单,满分单品', '晒单 12,满分单品 0,TA的关注 0'],
  [{ type: 'star' }, '关注动态,我的晒单,满分单品', '晒单 12,满分单品 0,TA的关注 0'],
  [{ type: 'platform_stylist' }, '我的晒单,关注动态', '晒单 12,TA的关注 0'],
  [{ type: 'platform_new_look' }, '风格相册', '风格相册'],
  [null, '', ''],
])('the tabs of the role %j', (role, own, other) => {
  const names = (isMe: boolean) =>
    getHomeTabs(calCustomerRoleType(role), isMe, { CustomerPhotos: 12 })
      .map(({ name }) => name)
      .join();
  expect([names(true), names(false)]).toEqual([own, other]);
});

const body = { height_inches: 165, weight: 50, dress_size: 6, occupation: '教师' };

// An ordinary member loses weight and signature, a height of 0 is left out, and size 7 yields no
// wording. Size 16 reads 2XL in the header but XXL in a row.
test.each([
  ['stylist', body, ['杭州市', '165cm 50kg', 'M码', '教师'], '签名', '杭州  |  165cm 50kg M码'],
  ['normal', body, ['杭州市', '165cm', 'M码', '教师'], '', '杭州  |  165cm M码'],
  ['normal', { height_inches: 0, weight: 50, dress_size: 7 }, ['杭州市'], '', '杭州'],
  ['star', { dress_size: 16 }, ['杭州市', '2XL码'], '签名', '杭州  |  XXL码'],
  ['platform_new_look', body, [], '签名', '签名'],
])('what is told of a "%s" with %j', (type, style, tags, signature, line) => {
  const info = {
    role: { type },
    style,
    current_weather_city: { name: '杭州市' },
    customer_profile: { signature: '签名' },
  };
  // `isMe` is false, so the header keeps the 市 that a row's city loses.
  expect(describeInHeader(info, false)).toEqual({ tags, signature });
  expect(describeInRow(info)).toBe(line);
});
