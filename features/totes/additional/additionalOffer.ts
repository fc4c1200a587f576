/*
 * Reduces the answers of two queries to the price preview and the credit that an offer is made of.
 */
import type { ResultOf } from 'gql.tada';
import type {
  QUERY_CREDITACCOUNT_BALANCE,
  QUERY_EXTRA_TOTE_PREVIEW,
} from '@/api/groups/totesAdditional';

export interface AdditionalOffer {
  preview: NonNullable<ReturnType<typeof readPreview>>;
  /** Her reward credit. */
  balance: number;
}

/** Without a price there is no offer. */
export function readPreview(data: ResultOf<typeof QUERY_EXTRA_TOTE_PREVIEW>) {
  // The `?? {}` keeps the destructuring from throwing on a null preview; final_price is then
  // undefined and the result null.
  const { final_price, ...texts } = data.additional_tote_fee_preview ?? {};
  // Testing the type keeps a price of 0 as an offer, which a truthiness test would drop.
  return typeof final_price === 'number' ? { ...texts, final_price } : null;
}

/**
 * Without `me` the empty value itself comes back, so a missing customer stays distinct from one
 * without a credit account, who has 0.
 */
export const readBalance = ({ me }: ResultOf<typeof QUERY_CREDITACCOUNT_BALANCE>) =>
  me && (me.credit_account?.balance ?? 0);
