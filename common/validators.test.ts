/*
 * Runs each rule over its good and bad samples together, so that only the good may remain, then
 * checks the emoji filter and the name shown for a customer.
 */
import {
  filterEmojiInNickname,
  getCustomerName,
  isValidCustomerID,
  isValidCustomerName,
  isValidCustomerTelephone,
  isValidVerificationCode,
} from './validators';

// `𬱖` is two UTF-16 units but one character under the `u` flag, so alone it is too short. The last
// dotted name has 2 + 1 + 13 = 16 characters, one over the limit.
test.each([
  {
    rule: isValidCustomerName,
    good: ['林悦', '林 悦', '欧阳娜娜娜娜', '王䶮', '𬱖𬱖', '阿依努尔·买买提', '扎西•次仁'],
    bad: [
      ...['林', '𬱖', '欧阳娜娜娜娜娜', '林先生', '林小姐啊', 'Lin', null],
      ...['·林悦', '林悦·', '林··悦', '阿依·先生', `阿依·${'买'.repeat(13)}`],
    ],
  },
  {
    rule: isValidCustomerID,
    good: ['440305199002310021', '44030520001201002x'],
    bad: [
      '040305199001010021',
      '440305179001010021',
      '440305199013010021',
      '440305199001000021',
      '440305199001320021',
      '44030519900101002',
      '4403051990010100211',
    ],
  },
  {
    rule: isValidCustomerTelephone,
    good: ['13912345678', '19912345678'],
    bad: ['12912345678', '1,912345678', '+8613912345678', '1391234567', '13912345678\n'],
  },
  {
    rule: isValidVerificationCode,
    good: ['0123', '012345'],
    bad: ['123', '1234567', '１２３４', ' 1234'],
  },
])('$rule.name', ({ rule, good, bad }) => {
  expect([...good, ...bad].filter(rule)).toEqual(good);
});

// Half a flag left over still matches as a character above U+FFFF, hence the second `*`.
test.each([
  ['a😀b', undefined, 'a*b'],
  ['🇨🇳🇨', undefined, '**'],
  ['#\ufe0f\u20e31\u20e3#1', undefined, '**#1'],
  ['❤\ufe0f©⭐', undefined, '*\ufe0f**'],
  ['小鹿，你好', undefined, '小鹿，你好'],
  ['小鹿🦌', '', '小鹿'],
  [null, undefined, ''],
])('the nickname %j, filtered with %j, is %j', (text, replacement, expected) => {
  expect(filterEmojiInNickname(text, replacement)).toBe(expected);
});

// `+8612345678` passes the length check with 11 characters, but without `+86` only eight are left,
// so nothing precedes the stars.
test.each([
  ['小鹿', '13912345678', '小鹿'],
  ['', '13912345678', '139****5678'],
  [null, '+8613912345678', '139****5678'],
  [null, '+8612345678', '****5678'],
  [null, '1391234567', ''],
  [null, null, ''],
])('%j with the number %j is shown as %j', (nickname, telephone, expected) => {
  expect(getCustomerName(nickname, telephone)).toBe(expected);
});
