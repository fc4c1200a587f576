import type { Maybe, Member } from '@/stores/records';
import type { PlacedTote } from './TotePayment';

export interface ToteLockParams {
  /** Leaving then leads to the tabs, not back to the identity form. */
  fromIdentityAuthentication?: boolean;
}

export interface FreePurchaseParams {
  free_purchase_type: Member<PlacedTote, 'free_purchase_type'>;
  questionnaire?: PlacedTote['tote_swap_questionnaire'];
  tote_id: PlacedTote['id'];
  first_locked_at: Maybe<string>;
}
