import type { QUERY_PLACE_ORDER } from '@/api/groups/orders';
import type { Answer, Maybe, Member } from '@/stores/records';

export type PlacedTote = Member<Answer<typeof QUERY_PLACE_ORDER, 'order'>, 'tote'>;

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
