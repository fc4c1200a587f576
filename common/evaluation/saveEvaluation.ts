/*
 * Sends her like or dislike of a collection to the server and, once it is confirmed, tells the
 * rest of the app, the analytics and the caller, in this order.
 */
import { SERVICE_TYPES } from '@/api';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import { emit } from '../events/events';
import { sendInPassing } from '../requests/inPassing';

export type LikeState = 'liked' | 'disliked';

export interface RatedCollection {
  id: string | number | null;
  title?: string | null;
}

/** Saves her opinion of a collection. A failure isn't shown: it isn't worth a message. */
export function saveEvaluation(
  { id, title }: RatedCollection,
  likeState: LikeState,
  onSaved: () => void,
): void {
  sendInPassing(
    SERVICE_TYPES.collections.MUTATION_SAVE_CUSTOMER_ENSEMBLE,
    { input: { ensemble_id: String(id), like_state: likeState } },
    ({ SaveCustomerEnsemble: answer }) => {
      // An answer without `success` ends here too: no event, no tracking, and `onSaved` isn't
      // called, so the caller can't count on hearing back.
      if (!answer?.success) return;
      emit('collectionRated');
      AnalyticsTracker.onEvent({
        id: 'collection_evaluation',
        label: '时尚专题用户评价',
        attributes: { id: String(id), title, like_state: likeState },
      });
      onSaved();
    },
  );
}
