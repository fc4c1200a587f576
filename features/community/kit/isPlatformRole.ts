import type { Maybe } from '@/stores/records';

/** The service's own people, who post without a tote and with fewer limits. */
export const isPlatformRole = (role: Maybe<string>) =>
  role === 'platform_stylist' || role === 'platform_new_look';
