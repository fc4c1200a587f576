import type { Maybe } from '@/stores/records';

/** Where she goes on towards her first tote. Null when no questions are left for her. */
export function getFirstToteRoute(subscription: Maybe<{ tote_entry_state?: Maybe<string> }>) {
  const state = subscription?.tote_entry_state;
  if (state === 'onboarding_question') return 'ConfirmName';
  return state === 'normal_question' ? 'CustomizeTote' : null;
}
