import type { QUERY_TOTES, QUERY_TRACKER_TOTE } from '@/api/groups/totes';
import { defineStore } from '../defineStore';
import type { Answer, Maybe } from '../records';

export type TrackerTote = Answer<typeof QUERY_TRACKER_TOTE, 'latest_rental_tote'>;
export type CurrentTote = Answer<typeof QUERY_TOTES, 'totes'>;

/** The member's totes. */
export class TotesStore {
  latest_rental_tote: TrackerTote | null = null;
  /** Null, as the server may send it, counts as none. */
  current_totes: readonly CurrentTote[] | null = [];

  constructor() {
    defineStore<TotesStore>(this, { byReference: ['latest_rental_tote', 'current_totes'] });
  }

  updateCurrentTotes(totes: Maybe<readonly CurrentTote[]>): void {
    this.current_totes = totes ?? null;
  }
}
