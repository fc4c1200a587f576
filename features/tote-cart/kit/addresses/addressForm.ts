import { isValidCustomerName, isValidCustomerTelephone } from '@/common/validators';

export const REAL_NAME_NOTICE = '根据国家主管部门要求实行实名收寄，请填写真实姓名';

export interface AddressDraft {
  fullName: string;
  telephone: string;
  /** Province, city and district; empty until she has chosen. */
  region: string[];
  street: string;
}

/** What she has to mend first, if anything. */
export function findAddressFault({ fullName, telephone, region, street }: AddressDraft) {
  if (!fullName.trim()) return '请填写您的姓名';
  if (!isValidCustomerName(fullName)) return REAL_NAME_NOTICE;
  if (!telephone) return '请填写您的电话号码';
  if (!isValidCustomerTelephone(telephone)) return '电话号码不正确';
  // An address without a district would be stored, but never shown.
  if (region.filter(Boolean).length < 3) return '请填写您的城市';
  if (!street.trim()) return '请填写您的详细地址';
  return undefined;
}
