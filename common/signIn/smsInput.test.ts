/*
 * Checks the alerts of the SMS form and the device's own test of a code, both without the service.
 */
import { standIns } from '@/platform/sdk/standIns';
import { codeDigest } from './codeDigest';
import { autoCheckVerificationCode, isFinishedInputForSignIn } from './smsInput';

const hashCode = { salt: 'salt', hashed_code: codeDigest('1234', 'salt', 40) };

// One mistake at a time: the telephone comes first, and once a code is typed a missing `hashCode`
// raises no alert.
test.each([
  ['', '1234', hashCode, '请输入手机号码'],
  ['12912345678', '1234', hashCode, '请输入正确的手机号码'],
  ['13912345678', '', null, '请点击发送验证码获取验证码'],
  ['13912345678', '  ', hashCode, '请输入验证码'],
  ['13912345678', '1234', null, undefined],
])('the form with %j and %j', (telephone, code, sent, alert) => {
  standIns.reset();
  expect(isFinishedInputForSignIn(telephone, code, sent)).toBe(!alert);
  expect(standIns.calls[0]?.args[0]).toBe(alert);
});

// ' 1234 ' is trimmed before it is digested; without a digest to compare, the result is null, not
// false.
test.each([
  [' 1234 ', hashCode, true],
  ['1235', hashCode, false],
  ['1234', null, null],
  ['1234', { salt: null, hashed_code: null }, null],
])('the device checks the code %j', (code, sent, expected) => {
  expect(autoCheckVerificationCode(code, sent)).toBe(expected);
});
