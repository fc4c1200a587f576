/*
 * Holds two answers about totes, typed after their queries and null at first, so that an empty
 * list differs from one not yet told.
 */
import type { QUERY_TOTES, QUERY_TRACKER_TOTE } from '@/api/groups/totes';
import { defineStore } from '../defineStore';
import type { Answer } from '../records';
import { storeAnswer } from '../storeAnswer';

export type TrackerTote = Answer<typeof QUERY_TRACKER_TOTE, 'latest_rental_tote'>;
export type CurrentTote = Answer<typeof QUERY_TOTES, 'totes'>;

/** The member's totes. */
export class TotesStore {
  latest_rental_tote: TrackerTote | null = null;
  /** Null until the service has told of them. */
  current_totes: readonly CurrentTote[] | null = null;

  constructor() {
    defineStore<TotesStore>(this);
  }

  /**
   * The list itself serves `storeAnswer` as the record and as the new value.
   */
  updateCurrentTotes(totes: readonly CurrentTote[]): void {
    storeAnswer<TotesStore>(this, totes, { current_totes: totes });
  }
}
