/*
 * Keeps each customer's ratings of collections, in a map from collection id to rating. The
 * mutation writes to the map that the field on BrowseCollection reads, so a saved rating shows in
 * the next query.
 */
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { customerRecords } from '../customers/customers';
import { signedIn } from '../customers/sessions';
import { ratedCollection } from './sampleCollections';

/**
 * The starting rating and the saved "liked" are this same object, so their texts can't differ.
 */
const LIKED: Answer<'CustomerEnsemble'> = { like_state: 'liked', like_text: '喜欢' };
const RATINGS = [LIKED, { like_state: 'disliked', like_text: '不喜欢' }];

/** By the collection's id. */
const ratingsOf = customerRecords(
  ({ kind }) => new Map(kind === 'registered' ? [] : [[ratedCollection.id, LIKED]]),
);

/**
 * Refusals are returned as a payload with success false, not thrown.
 */
const refusal = (error_code: string, message: string): Answer<'SaveCustomerEnsemblePayload'> => ({
  success: false,
  errors: [{ error_code, message }],
});

export const collectionRatings: Area = {
  resolvers: {
    BrowseCollection: {
      customer_ensemble({ id }: { id: string }, _args, request) {
        const customer = signedIn(request);
        // Undefined when the customer has not rated this collection.
        return customer && ratingsOf(customer).get(id);
      },
    },
    Mutation: {
      SaveCustomerEnsemble(
        _root,
        { input }: { input: { ensemble_id?: string; like_state?: string } },
        request,
      ) {
        const customer = signedIn(request);
        const rating = RATINGS.find(({ like_state }) => like_state === input.like_state);
        if (!customer) return refusal('not_signed_in', '请先登录');
        if (!rating || !input.ensemble_id) return refusal('invalid_rating', '评价无效');
        // A second rating of the same collection replaces the first.
        ratingsOf(customer).set(input.ensemble_id, rating);
        return { success: true, errors: [] };
      },
    },
  },
};
