import type { Maybe } from '@/stores/records';
import { getReferralCode } from './getReferralCode';
import { REFERRAL } from './REFERRAL';
import type { ShareContent } from './ShareContent';

/** What is appended to a link so that a friend who joins through it counts as referred by her. */
export function getReferral(
  link: string,
  referralUrl: Maybe<string>,
  { utm, route, self }: Pick<ShareContent, 'utm' | 'route' | 'self'>,
): string {
  const code = getReferralCode(referralUrl);
  if (!code) return '';

  const codeParameter = `referral_code=${encodeURIComponent(code)}`;
  // The empty parameters that this leaves ("?&", "&&") are part of the links in circulation.
  const campaign = utm ? `${utm}&` : '';
  let suffix = (link.includes('?') ? '&' : '?') + campaign + codeParameter;

  // From her account she shares the landing page itself.
  if (route !== 'Account') {
    suffix += `&referral_url=${encodeURIComponent(`${REFERRAL.URL}?${codeParameter}${campaign}`)}`;
  }
  if (link.includes('customer_photo_details')) suffix += `&customer_photo_self=${!!self}`;
  return suffix;
}
