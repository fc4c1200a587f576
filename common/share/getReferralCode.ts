import type { Maybe } from '@/stores/records';

/** Her personal address ends in her code. Empty without one. */
export const getReferralCode = (referralUrl: Maybe<string>) => referralUrl?.split('/').pop() ?? '';
