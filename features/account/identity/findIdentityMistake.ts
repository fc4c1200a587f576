/*
 * Returns the message for the first mistake in the identity form, or null when it may be sent.
 */
import {
  isValidCustomerID,
  isValidCustomerName,
  isValidCustomerTelephone,
  isValidVerificationCode,
} from '@/common/validators';

export interface IdentityForm {
  name: string;
  /** Of her identity card. */
  number: string;
  telephone: string;
  verificationCode: string;
}

export function findIdentityMistake(form: IdentityForm): string | null {
  const { name, number, telephone, verificationCode } = form;
  if (!name || !number || !telephone) return '请填写完全部信息';
  const isWellFormed =
    isValidCustomerID(number) && isValidCustomerName(name) && isValidCustomerTelephone(telephone);
  if (!isWellFormed) return '输入格式有误请重新填写';
  // Tested after the format, so an empty code beside a malformed name yields the format message,
  // not this one.
  if (!verificationCode) return '请填写验证码';
  return isValidVerificationCode(verificationCode) ? null : '请输入正确的验证码';
}
