/*
 * Derives the record types from the query, so they follow its fields.
 */
import type { QUERY_HISTORY_TOTES } from '@/api/groups/totes';
import type { Answer, Member } from '@/stores/records';

export type PastTote = Answer<typeof QUERY_HISTORY_TOTES, 'totes'>;
export type PastToteProduct = Member<PastTote, 'tote_products'>;
