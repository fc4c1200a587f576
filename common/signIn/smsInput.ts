import { nativeAlert } from '@/platform/device/nativeAlert';
import type { Maybe } from '@/stores/records';
import { isValidCustomerTelephone } from '../validators';
import { codeDigest } from './codeDigest';

/** The service's answer to the request for an SMS code. It may keep the digest to itself. */
export interface HashCode {
  telephone?: Maybe<string>;
  salt?: Maybe<string>;
  hashed_code?: Maybe<string>;
}

export function alertMessage(text: string) {
  nativeAlert.show(text);
}

/** What keeps an SMS form from being sent, in her words. */
export function findMistake(
  telephone: Maybe<string>,
  code: Maybe<string>,
  hashCode: Maybe<HashCode>,
) {
  if (!telephone) return '请输入手机号码';
  if (!isValidCustomerTelephone(telephone)) return '请输入正确的手机号码';
  // A code from an earlier request may still hold: the service decides.
  if (code?.trim()) return null;
  return hashCode ? '请输入验证码' : '请点击发送验证码获取验证码';
}

/** Whether the SMS form may be sent; if not, an alert tells her why. */
export function isFinishedInputForSignIn(
  telephone: Maybe<string>,
  code: Maybe<string>,
  hashCode?: Maybe<HashCode>,
): boolean {
  const mistake = findMistake(telephone, code, hashCode);
  if (mistake) alertMessage(mistake);
  return !mistake;
}

/**
 * Whether the typed code is the one that was sent; null where only the service can tell. It saves a tap
 * or a wait: the service checks again.
 */
export function autoCheckVerificationCode(code: string, hashCode?: Maybe<HashCode>) {
  const { salt, hashed_code } = hashCode ?? {};
  const digest = hashed_code ? codeDigest(code.trim(), salt ?? '', hashed_code.length) : null;
  return digest === null ? null : digest === hashed_code;
}
